import type { ReactNode } from 'react';
import { I18nManager, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface MenuPageProps {
  level: number;
  /** The level in view. */
  position: SharedValue<number>;
  width: number;
  /** False for the page that is leaving. */
  isActive: boolean;
  /** Pages out of view keep their place, but nobody can reach them. */
  isThere: boolean;
  children: ReactNode;
}

const towards = I18nManager.isRTL ? -1 : 1;

/** One level of the menu. It fades while it moves, since the menu may have no edges to slide behind. */
export function MenuPage({ level, position, width, isActive, isThere, children }: MenuPageProps) {
  const motion = useAnimatedStyle(() => {
    const away = level - position.get();
    return {
      opacity: Math.max(0, 1 - Math.abs(away)),
      transform: [{ translateX: away * width * towards }],
    };
  });
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        !isActive && styles.leaving,
        motion,
        !isThere && styles.gone,
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ leaving: { pointerEvents: 'none' }, gone: { display: 'none' } });
