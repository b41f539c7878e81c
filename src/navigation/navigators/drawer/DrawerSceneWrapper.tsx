import type { ReactNode } from 'react';
import { I18nManager, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useTheme } from '@/theme/theme';
import { menuSpace, softShadow, type Template } from './templates';

interface DrawerSceneWrapperProps extends Pick<ViewProps, 'importantForAccessibility'> {
  template: Template;
  /** 0 while the menu is closed, 1 while it is open. */
  progress: SharedValue<number>;
  isOpen: boolean;
  children: ReactNode;
}

/** The screens. In some templates they shrink and move aside for the menu, which lies behind them. */
export function DrawerSceneWrapper({
  template: { aside },
  progress,
  isOpen,
  children,
  ...props
}: DrawerSceneWrapperProps) {
  const { theme } = useTheme();
  const { width, height } = useWindowDimensions();
  const scale = aside?.scale ?? 1;
  const towards = I18nManager.isRTL ? -1 : 1;
  const right = aside ? towards * (menuSpace(width) * aside.edge - (width * (1 - scale)) / 2) : 0;
  const down = height * (aside?.down ?? 0);
  const radius = aside ? Number(theme.border_radius) || 0 : 0;

  const motion = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(progress.get(), [0, 1], [0, right]) },
      { translateY: interpolate(progress.get(), [0, 1], [0, down]) },
      { scale: interpolate(progress.get(), [0, 1], [1, scale]) },
    ],
  }));
  const corners = useAnimatedStyle(() => ({
    borderRadius: interpolate(progress.get(), [0, 1], [0, radius]),
  }));

  return (
    <Animated.View
      {...props}
      // a press on the screen beside the open menu reaches what closes it
      style={[styles.fill, aside && styles.above, isOpen && styles.untouched, aside && motion]}
    >
      {aside?.hasCard && (
        <View
          style={[
            StyleSheet.absoluteFill,
            styles.card,
            { borderRadius: radius, backgroundColor: theme.button_background_color },
          ]}
        />
      )}
      {aside && <View style={[StyleSheet.absoluteFill, styles.shadow, { borderRadius: radius }]} />}
      <Animated.View
        style={[styles.fill, styles.screen, { backgroundColor: theme.background }, corners]}
      >
        {children}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  above: { zIndex: 1 },
  untouched: { pointerEvents: 'none' },
  screen: { overflow: 'hidden' },
  card: {
    opacity: 0.1,
    transform: [{ translateX: I18nManager.isRTL ? 24 : -24 }, { translateY: 24 }],
  },
  shadow: { ...softShadow, pointerEvents: 'none' },
});
