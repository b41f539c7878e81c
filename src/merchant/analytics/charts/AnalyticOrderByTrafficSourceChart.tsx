import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';
import type { ChartData } from '../../services/analytics/readChart';

const SIZE = 220;
const THICK = 25;
const GAP = 4;
const RADIUS = (SIZE - THICK) / 2;
const AROUND = 2 * Math.PI * RADIUS;

/** A ring of parts, with its headline inside. */
export function AnalyticOrderByTrafficSourceChart({
  series,
  children,
}: ChartData & { children: ReactNode }) {
  const parts = series
    .map(({ name, color, values: [value = 0] }) => ({ name, color, value }))
    .filter(({ value }) => value > 0);
  const sumOf = (some: typeof parts) => some.reduce((sum, { value }) => sum + value, 0);
  const lengthOf = (some: typeof parts) => (AROUND * sumOf(some)) / sumOf(parts);
  const gap = parts.length > 1 ? GAP : 0;
  return (
    <View style={styles.ring}>
      <Svg aria-hidden width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <G transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}>
          {parts.map((part, index) => (
            <Circle
              key={part.name}
              cx={SIZE / 2}
              cy={SIZE / 2}
              r={RADIUS}
              fill="none"
              stroke={part.color}
              strokeWidth={THICK}
              strokeDasharray={`${Math.max(1, lengthOf([part]) - gap)} ${AROUND}`}
              strokeDashoffset={-lengthOf(parts.slice(0, index))}
            />
          ))}
        </G>
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: SIZE,
    height: SIZE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
