import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/theme';

interface SeparatorProps extends ViewStyle {
  vertical?: boolean;
}

/** A thin line. Any style key is a property: a height and no colour make it a gap. */
export function Separator({ vertical = false, ...style }: SeparatorProps) {
  const { theme } = useTheme();
  const line: StyleProp<ViewStyle> = vertical
    ? { alignSelf: style.height ? undefined : 'stretch', width: 1 }
    : { height: 1, width: '100%' };
  return <View style={[line, { backgroundColor: theme.divide_color }, style]} />;
}
