import { Path } from 'react-native-svg';
import type { ChartData } from '../../services/analytics/readChart';
import { axisMarks } from './axis';
import { Plot } from './Plot';

const WIDEST = 28;

/** A bar for each day, made of what its series add. */
export function AnalyticStackedChart({ labels, series }: ChartData) {
  const heightsBelow = (order: number, index: number) =>
    series.slice(0, order).reduce((sum, { values }) => sum + (values[index] ?? 0), 0);
  const sums = labels.map((_, index) => heightsBelow(series.length, index));
  const placeOf = (index: number, width: number) => (width * (index + 0.5)) / labels.length;
  return (
    <Plot labels={labels} marks={axisMarks(sums)} placeOf={placeOf}>
      {(width, heightOf) => {
        const bar = Math.min(WIDEST, (width / labels.length) * 0.7);
        return series.map(({ name, color, values }, order) => {
          const pieces = values.map((value, index) => {
            const below = heightsBelow(order, index);
            const [from, to] = [heightOf(below), heightOf(below + value)];
            return `M${placeOf(index, width) - bar / 2} ${from}h${bar}V${to}h${-bar}Z`;
          });
          return <Path key={name} d={pieces.join('')} fill={color} />;
        });
      }}
    </Plot>
  );
}
