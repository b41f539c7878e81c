import { memo } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { middleOf, widthOf } from './wheelAngles';

interface SpinWheelBackgroundProps {
  size: number;
  count: number;
  pieColors: string[];
}

const RING = 5;
const RADIUS = 100 - RING;

const at = (angle: number, radius = RADIUS) => {
  const radians = (angle * Math.PI) / 180;
  return [radius * Math.sin(radians), -radius * Math.cos(radians)].map((value) => value.toFixed(3));
};
/** In two arcs: one alone could not go all the way round. */
const slice = (place: number, count: number) => {
  const start = middleOf(place, count) - widthOf(count) / 2;
  const arcs = [start + widthOf(count) / 2, start + widthOf(count)].map(
    (angle) => `A${RADIUS} ${RADIUS} 0 0 1 ${at(angle).join(' ')}`,
  );
  return `M0 0L${at(start).join(' ')}${arcs.join('')}Z`;
};

/** The last segment lies beside the first one: another colour keeps them apart. */
const colorOf = (place: number, count: number, colors: string[]) => {
  const isTwin = place > 0 && place === count - 1 && place % colors.length === 0;
  return colors[isTwin ? 1 % colors.length : place % colors.length];
};

/** Segments in a ring, with a dot where two of them meet. */
export const SpinWheelBackground = memo(function SpinWheelBackground({
  size,
  count,
  pieColors,
}: SpinWheelBackgroundProps) {
  const places = Array.from({ length: count }, (_, place) => place);
  return (
    <Svg width={size} height={size} viewBox="-100 -100 200 200" aria-hidden>
      <Circle r={100} fill="#000" />
      {places.map((place) => (
        <Path
          key={place}
          testID={`segment-${place}`}
          d={slice(place, count)}
          fill={colorOf(place, count, pieColors)}
        />
      ))}
      {count > 1 &&
        places.map((place) => {
          const [cx, cy] = at(place * widthOf(count), 100 - RING / 2 - 1);
          return <Circle key={place} cx={cx} cy={cy} r={3.5} fill="#FFF" />;
        })}
    </Svg>
  );
});
