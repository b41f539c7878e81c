import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

export interface SkeletonLightProps {
  /** That of the shape which the light passes over. */
  backgroundColor: string;
  highlightColor: string;
  /** Milliseconds that one passing takes. */
  speed: number;
}

/** The light that passes over a shape of a skeleton. */
export const SkeletonLight = ({ backgroundColor, highlightColor, speed }: SkeletonLightProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, passing, { animationDuration: speed }]}>
    <LinearGradient
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      colors={[backgroundColor, highlightColor, backgroundColor]}
      style={styles.light}
    />
  </Animated.View>
);

const passing = {
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const styles = StyleSheet.create({ light: { flex: 1 } });
