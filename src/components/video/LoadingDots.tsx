import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { HStack } from '@/components/ui/HStack';
import { useTheme } from '@/theme/theme';

interface LoadingDotsProps {
  size?: number;
  color?: string;
  gap?: number;
  dotQuantity?: number;
}

/** A row of dots that breathe one after the other. */
export function LoadingDots({ size = 10, color, gap = 3, dotQuantity = 4 }: LoadingDotsProps) {
  const { theme } = useTheme();
  const isStill = useReducedMotion();
  return (
    <HStack gap={gap}>
      {Array.from({ length: dotQuantity }, (_, index) => (
        <Animated.View
          key={index}
          style={{
            width: size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: color ?? theme.button_background_color,
            opacity: index % 2 ? 0.5 : 1,
            ...(!isStill && {
              ...breathing,
              animationDelay: 100 + (500 / dotQuantity) * index * 0.8,
            }),
          }}
        />
      ))}
    </HStack>
  );
}

const breathing = {
  animationName: css.keyframes({
    from: { transform: [{ scale: 1 }] },
    to: { transform: [{ scale: 0 }] },
  }),
  animationDuration: 500,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;
