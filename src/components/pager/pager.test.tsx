import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { SCREEN_WIDTH } from '@/config/constants';
import { SlidingDot } from './SlidingDot';
import { SlidingDotCarousel } from './SlidingDotCarousel';

const childrenOf = (node: unknown) =>
  ((node as ReactTestRendererJSON).children ?? []) as ReactTestRendererJSON[];

test('few dots tell of many pages, and the one in front is always among them', () => {
  const dots = (currentIndex: number) => (
    <SlidingDotCarousel length={8} currentIndex={currentIndex} maxIndicators={3} size={8} />
  );
  const sizes = (currentIndex: number) => {
    screen.rerender(dots(currentIndex));
    return childrenOf(screen.toJSON())
      .map((slot) => StyleSheet.flatten(childrenOf(slot)[0]?.props.style).width)
      .filter((size) => size > 0);
  };
  render(dots(0));
  expect(sizes(0)).toEqual([9, 8, 8, 6, 4]);
  expect(sizes(2)).toEqual([8, 8, 9, 6, 4]);
  expect(sizes(4)).toEqual([4, 6, 8, 8, 9, 6, 4]);
  expect(sizes(3)).toEqual([4, 6, 8, 9, 8, 6, 4]);
  expect(sizes(7)).toEqual([4, 6, 8, 8, 9]);
});

test('the moving dot stands over the dot of the page in front', () => {
  render(<SlidingDot length={3} dotSize={6} gap={4} scrollX={makeMutable(2 * SCREEN_WIDTH)} />);
  const [row] = childrenOf(screen.toJSON());
  expect(childrenOf(row)).toHaveLength(4);
  expect(StyleSheet.flatten(childrenOf(row)[3]?.props.style).transform).toEqual([
    { translateX: 20 },
  ]);
});
