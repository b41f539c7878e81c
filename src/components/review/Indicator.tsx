import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/theme';

interface IndicatorProps {
  imagesLength?: number;
  /** The photo in view, from 0. */
  imageIndex?: number;
  style?: StyleProp<ViewStyle>;
}

/** A dot for each photo, the larger one for that in view. */
export function Indicator({ imagesLength = 0, imageIndex = 0, style }: IndicatorProps) {
  const { theme } = useTheme();
  const current = { backgroundColor: theme.text, borderColor: theme.background };
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${imageIndex + 1} / ${imagesLength}`}
      style={[styles.row, style]}
    >
      {Array.from({ length: imagesLength }, (_, index) => (
        <View key={index} style={[styles.dot, index === imageIndex && [styles.current, current]]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'rgba(237, 238, 239, 0.8)' },
  current: { width: 8, height: 8, borderRadius: 4, borderWidth: 0.5 },
});
