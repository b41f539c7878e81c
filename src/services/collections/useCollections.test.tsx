import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { queryClient } from '@/services/clients/queryClient';
import { useDemoShop } from '@/testing/demoShop';
import { useCollections } from './useCollections';

const demo = useDemoShop();
const read = (params: Parameters<typeof useCollections>[0]) =>
  renderHook(() => useCollections(params), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  }).result;

test('skeletons hold the places of collections; those that the shop no longer has leave none', async () => {
  const all = read({});
  expect(all.current.collections).toEqual(Array.from({ length: 8 }, () => ({})));
  await waitFor(() => expect(all.current.isFetchedCollections).toBe(true));
  const [first, second] = all.current.collections;

  const chosen = read({ ids: [second!.id, 404, first!.id] });
  expect(chosen.current.collections).toEqual([{}, {}, {}]);
  await waitFor(() => expect(chosen.current.collections).toEqual([second, first]));
});

test('a list near its end asks once for each page, and not beyond the last', async () => {
  const list = read({ id: 'sale', limit: 6 });
  await waitFor(() => expect(list.current.products[0]?.id).toBeDefined());
  for (let count = 0; list.current.hasNextPageProducts && count < 9; count += 1) {
    await act(async () => [1, 2, 3].forEach(() => list.current.pagingProducts.onEndReached()));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  }
  await act(async () => list.current.pagingProducts.onEndReached());
  const ids = list.current.products.map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
  expect(demo.requests({ operation: 'getProductsByCollection' })).toHaveLength(
    Math.ceil(ids.length / 6),
  );
});
