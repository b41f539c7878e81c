import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SkeletonLightProps } from './SkeletonLight';

/**
 * The browser moves the light by itself: a page that scrolls draws dozens of skeletons a second, and an
 * animated view with a gradient in it costs as much as the card that takes their place.
 */
export const SkeletonLight = ({ backgroundColor, highlightColor, speed }: SkeletonLightProps) => (
  <View
    style={[
      StyleSheet.absoluteFill,
      styles.passing,
      {
        animationDuration: `${speed}ms`,
        backgroundImage: `linear-gradient(90deg, ${backgroundColor}, ${highlightColor}, ${backgroundColor})`,
      } as ViewStyle,
    ]}
  />
);

const styles = StyleSheet.create({
  // only a style sheet takes key frames
  passing: {
    animationKeyframes: {
      from: { transform: 'translateX(-100%)' },
      to: { transform: 'translateX(100%)' },
    },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
