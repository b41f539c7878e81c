import {
  keepPreviousData,
  QueryClient,
  QueryClientProvider,
  useInfiniteQuery,
} from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { usePaging } from './usePaging';

const PAGES = 4;
/** Milliseconds that the server takes for a page. */
const ANSWER = 800;
const after = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const answers = (count: number) => after(count * (ANSWER + 10));

/** A list of pages with as many rows as `rows` says; `fails` makes the reads of a page fail. */
async function openList(rows = [3, 3, 3, 3], fails: Record<number, number> = {}) {
  jest.useFakeTimers();
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const asked: number[] = [];
  const useList = (key: string) => {
    const query = useInfiniteQuery({
      queryKey: [key],
      queryFn: async ({ pageParam: page }) => {
        asked.push(page);
        await new Promise((resolve) => setTimeout(resolve, ANSWER));
        if (fails[page]) {
          fails[page] -= 1;
          throw new Error('No answer');
        }
        return Array.from({ length: rows[page] ?? 0 }, (_, row) => `${page}-${row}`);
      },
      initialPageParam: 0,
      getNextPageParam: (_last, _all, page) => (page + 1 < PAGES ? page + 1 : undefined),
      placeholderData: keepPreviousData,
    });
    const shown = query.data?.pages.flat() ?? [];
    return { ...usePaging(query, shown.length), shown, refetch: query.refetch };
  };
  const { result, rerender } = renderHook(useList, {
    initialProps: 'list',
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  await answers(1);
  return { list: result, asked, change: rerender };
}

test('an end that is reached while the list is read anew is not forgotten', async () => {
  const { list, asked } = await openList();
  act(() => void list.current.refetch());
  await after(1);
  act(() => list.current.onEndReached());
  expect(list.current.isComing).toBe(true);
  await answers(1);
  expect(asked).toEqual([0, 0, 1]); // the reading was not cut off
  await answers(1);
  expect(list.current.shown).toHaveLength(6);
  await answers(10);
  expect(asked).toHaveLength(3); // nobody has reached the new end
});

test.each([
  ['at its end', [3, 0, 0, 3], 3],
  ['at its beginning', [0, 0, 0, 3], 0],
])('pages without a row are passed over, %s', async (_case, rows, first) => {
  const { list } = await openList(rows);
  expect(list.current.shown).toHaveLength(first);
  act(() => list.current.onEndReached());
  await answers(3);
  expect(list.current.shown).toHaveLength(first + 3);
});

test('a page that fails is asked for again only by a person, who gets all that is missing', async () => {
  const { list, asked } = await openList([3, 0, 3, 3], { 1: 2 });
  act(() => list.current.onEndReached());
  await answers(1);
  for (let scrolls = 0; scrolls < 5; scrolls += 1) {
    act(() => list.current.onEndReached());
    await answers(1);
  }
  expect(asked).toEqual([0, 1]);
  expect(list.current.isComing).toBe(false);

  act(() => list.current.retry?.());
  await after(1);
  expect(list.current.isComing).toBe(true);
  await answers(1);
  expect(asked).toEqual([0, 1, 1]);

  act(() => list.current.retry?.());
  await answers(3);
  expect(list.current.shown).toHaveLength(6);
  expect(list.current.retry).toBeUndefined();
});

test('the end of one list says nothing of the list that takes its place', async () => {
  const { list, asked, change } = await openList([3, 3]);
  for (let page = 1; page < PAGES; page += 1) {
    act(() => list.current.onEndReached());
    await answers(PAGES);
  }
  expect(asked).toEqual([0, 1, 2, 3]);
  change('another order');
  await answers(PAGES);
  expect(asked).toEqual([0, 1, 2, 3, 0]);
});
