import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrolledLine } from '@/components/header/ScrolledLine';
import { useTheme } from '@/theme/theme';

/** Holds the rows of a header above a list or a search. */
export function HeaderScreenView({ style, children, ...view }: ViewProps) {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View
      {...view}
      style={[
        styles.header,
        // its first row stands where other headers have theirs
        { paddingTop: (top || 8) + 8, backgroundColor: theme.header_background_color },
        style,
      ]}
    >
      {children}
      <ScrolledLine />
    </View>
  );
}

const styles = StyleSheet.create({ header: { paddingBottom: 16 } });
