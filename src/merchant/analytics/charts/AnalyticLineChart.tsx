import { Path } from 'react-native-svg';
import type { ChartData } from '../../services/analytics/readChart';
import { axisMarks, smoothPath } from './axis';
import { Plot } from './Plot';

/** Lines can be told apart without their colours. */
export const dashOf = (index: number) => (index > 0 ? '5 3' : undefined);

/** One or several lines over two days or more. */
export function AnalyticLineChart({ labels, series }: ChartData) {
  const placeOf = (index: number, width: number) => (width * index) / (labels.length - 1);
  return (
    <Plot
      labels={labels}
      marks={axisMarks(series.flatMap(({ values }) => values))}
      placeOf={placeOf}
    >
      {(width, heightOf) =>
        series.map(({ name, color, values }, order) => (
          <Path
            key={name}
            d={smoothPath(values.map((value, index) => [placeOf(index, width), heightOf(value)]))}
            fill="none"
            stroke={color}
            strokeWidth={2}
            strokeDasharray={dashOf(order)}
          />
        ))
      }
    </Plot>
  );
}
