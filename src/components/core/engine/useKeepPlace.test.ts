import { renderHook } from '@testing-library/react-native';
import type { FlatList, LayoutChangeEvent } from 'react-native';
import { useKeepPlace } from './useKeepPlace';

/** A list, 600 high, of ten rows that are half as high as they are wide. */
function openList(scrolled: number) {
  const place = { scrolled, rowWidth: 400 };
  const view = (top: () => number, height: () => number, children: object[] = []) => ({
    isConnected: true,
    children,
    lastElementChild: children.at(-1),
    getBoundingClientRect: () => ({ top: top(), height: height(), bottom: top() + height() }),
  });
  const high = () => place.rowWidth / 2;
  const rows = Array.from({ length: 10 }, (_, row) =>
    view(() => 50 + row * high() - place.scrolled, high),
  );
  const content = view(
    () => 50 - place.scrolled,
    () => 10 * high(),
    rows,
  );
  const body = view(
    () => 50,
    () => 600,
    [content],
  );
  const list = {
    getNativeScrollRef: () => body,
    scrollToOffset: ({ offset }: { offset: number }) => void (place.scrolled = offset),
  };
  const { result } = renderHook(() => useKeepPlace({ current: list as unknown as FlatList }));
  const layOut = (width: number) =>
    result.current.onLayout({ nativeEvent: { layout: { width } } } as LayoutChangeEvent);
  layOut(400);
  return {
    place,
    resize(width: number) {
      layOut(width);
      place.rowWidth = width;
      result.current.onContentSizeChange();
    },
  };
}

test.each([
  // the seventh row began 200 below the upper edge, and still does
  ['goes on showing what was in front, and does so when it is folded again', 1000, 2200],
  ['stays at the top of a page that was not scrolled', 0, 0],
])('a phone that is unfolded %s', (_case, scrolled, unfolded) => {
  const { place, resize } = openList(scrolled);
  resize(800);
  expect(place.scrolled).toBe(unfolded);
  resize(400);
  expect(place.scrolled).toBe(scrolled);
});
