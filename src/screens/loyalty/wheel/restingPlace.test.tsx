import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { LoyaltyBaseSpinWheelComponent, type SpinWheelRef } from './LoyaltyBaseSpinWheelComponent';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const round = (angle: number) => ((angle % 360) + 360) % 360;

const drawn = (id: string) => screen.getByTestId(id, { includeHiddenElements: true }).props;

/** The angle at which something is drawn: that of the first turn in its style. */
const turnOf = (id: string) => {
  const { transform } = StyleSheet.flatten(drawn(id).style);
  return Number.parseFloat(transform[0].rotate);
};

/** Where a segment begins and ends, read from the line around it, clockwise from the top. */
function edgesOf(place: number) {
  const line: string = drawn(`segment-${place}`).d;
  const points = [...line.matchAll(/(-?[\d.]+) (-?[\d.]+)(?=A|Z)/g)].map(([, x, y]) =>
    round((Math.atan2(Number(x), -Number(y)) * 180) / Math.PI),
  );
  const [start, , end] = points as [number, number, number];
  return { start, width: round(end - start) || 360 };
}

test.each([1, 2, 3, 4, 5, 6, 7, 8])(
  'of %i items the wished one rests under the pointer, its name in the middle of its segment',
  (count) => {
    const wheel = createRef<SpinWheelRef>();
    const data = Array.from({ length: count }, (_, place) => place);
    render(
      <LoyaltyBaseSpinWheelComponent
        ref={wheel}
        data={data}
        renderItem={(item) => <Text>{item}</Text>}
        size={310}
        pieColors={['red', 'green', 'blue']}
        label="Wheel"
      />,
    );
    for (const place of data)
      for (const chance of [0, 0.5, 0.999]) {
        jest.spyOn(Math, 'random').mockReturnValue(chance);
        const before = turnOf('wheel');
        act(() => void wheel.current!.doSpinAnimate(place));
        const angle = turnOf('wheel');
        expect(angle - before).toBeGreaterThanOrEqual(3 * 360);

        const { start, width } = edgesOf(place);
        const pointer = round(-angle - start);
        expect(pointer).toBeGreaterThan(width * 0.1);
        expect(pointer).toBeLessThan(width * 0.9);
        // a name is read towards the middle, a quarter turn from where it stands
        expect(round(turnOf(`label-${place}`) - 90 - start)).toBeCloseTo(width / 2, 1);
      }
  },
);
