import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';
import { useScreenContext } from '@/components/core/engine/ScreenProvider';
import { useTheme } from '@/theme/theme';

interface ScrolledLineProps {
  /** For a page that scrolls apart from the screen's own body. */
  scrollY?: SharedValue<number>;
}

/** Parts a header without a shadow from the content once that is scrolled under it. */
export function ScrolledLine({ scrollY }: ScrolledLineProps) {
  const { theme } = useTheme();
  const [ofScreen] = useScreenContext((state) => state.scrollY);
  const offset = scrollY ?? ofScreen;
  const fading = useAnimatedStyle(() => ({
    opacity: withTiming((offset?.get() ?? 0) > 0 ? 1 : 0),
  }));
  return <Animated.View style={[styles.line, { backgroundColor: theme.divide_color }, fading]} />;
}

const styles = StyleSheet.create({
  line: { position: 'absolute', bottom: -1, start: 0, end: 0, height: 1 },
});
