import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/theme/theme';

/** Holds the rows of a header above a list or a search. */
export function HeaderScreenView({ style, ...view }: ViewProps) {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View
      {...view}
      style={[
        styles.header,
        { paddingTop: (top || 16) + 8, backgroundColor: theme.header_background_color },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({ header: { paddingBottom: 16 } });
