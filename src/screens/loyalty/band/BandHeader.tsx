import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTheme } from '@/theme/theme';
import { lightOrDark } from '@/utils/lightOrDark';
import { useBandColor } from './useBandColor';

interface BandHeaderProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** The top of a screen that begins with a band in the shop's colour, up to the status bar. */
export function BandHeader({ title, style }: BandHeaderProps) {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const color = useBandColor();
  const isDark = lightOrDark(theme.primary) === 'dark';
  return (
    <View style={[styles.band, { backgroundColor: theme.primary, paddingTop: top || 8 }, style]}>
      {isFocused && <StatusBar animated style={isDark ? 'light' : 'dark'} />}
      <HStack style={styles.row}>
        <View style={styles.side}>
          <HeaderBackButton color={color} />
        </View>
        <Typography
          role="heading"
          fontSize={16}
          fontWeight={500}
          maxFontSizeMultiplier={1.15} // as in other headers
          numberOfLines={1}
          textAlign="center"
          color={color}
          style={styles.title}
        >
          {title}
        </Typography>
        <View style={styles.side} />
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16 },
  row: { minHeight: 48 },
  side: { width: '15%' },
  title: { flex: 1 },
});
