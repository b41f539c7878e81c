import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Line, Text } from 'react-native-svg';
import { Typography } from '@/components/ui/Typography';
import { useFont } from '@/theme/font';
import { colors } from '@/theme/palette';
import { axisText, labelledPoints, pointText } from './axis';

interface PlotProps {
  labels: string[];
  /** The numbers beside it, from the top down. */
  marks: number[];
  /** Where a point stands on a plot of this width. */
  placeOf: (index: number, width: number) => number;
  /** Draws the values; `heightOf` is where one of them lies. */
  children: (width: number, heightOf: (value: number) => number) => ReactNode;
}

const HEIGHT = 132;
/** The drawing has room for the upper half of its highest number. */
const ROOM = 8;
const LABELS = 20;
/** From its middle, the name of the first or last point needs so much. */
const EDGE = 22;

/** The ground of charts over time: lines with their numbers, and some of the days below them. */
export function Plot({ labels, marks, placeOf, children }: PlotProps) {
  const [width, setWidth] = useState(0);
  const { fontScale } = useWindowDimensions();
  const { fontFamily } = useFont().textFont({});
  const textScale = Math.min(fontScale, 1.3);
  const edge = EDGE * textScale;
  const [top = 0, bottom = 0] = [marks[0], marks.at(-1)];
  const heightOf = (value: number) => ROOM + (HEIGHT * (top - value)) / (top - bottom);
  return (
    // the table below tells the same in words
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.chart}>
      <View style={styles.axis}>
        {marks.map((value) => (
          <Typography
            key={value}
            fontSize={11}
            lineHeight={ROOM * 2}
            maxFontSizeMultiplier={1.3}
            color={colors.gray800}
            style={styles.number}
          >
            {axisText(value)}
          </Typography>
        ))}
      </View>
      <View
        style={styles.plot}
        onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}
      >
        {width > 0 && (
          <Svg width={width} height={HEIGHT + ROOM * 2 + LABELS}>
            {marks.map((value) => (
              <Line
                key={value}
                x2={width}
                y1={heightOf(value)}
                y2={heightOf(value)}
                stroke={colors.gray300}
              />
            ))}
            {children(width, heightOf)}
            {labelledPoints(labels.length, width / (2.5 * edge)).map((index) => (
              <Text
                key={index}
                x={Math.min(Math.max(placeOf(index, width), edge), width - edge)}
                y={HEIGHT + ROOM + LABELS}
                textAnchor="middle"
                fontSize={11 * textScale}
                fontFamily={fontFamily}
                fill={colors.gray800}
              >
                {pointText(labels[index] ?? '')}
              </Text>
            ))}
          </Svg>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', gap: 8 },
  axis: { height: HEIGHT + ROOM * 2, justifyContent: 'space-between' },
  number: { textAlign: 'right' },
  plot: { flex: 1 },
});
