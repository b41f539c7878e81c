import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';
import { SkeletonLight } from './SkeletonLight';

interface Look {
  backgroundColor?: string;
  /** The colour of the light that passes over the shapes. */
  highlightColor?: string;
  /** Milliseconds that the light takes to pass; 0 holds it still. */
  speed?: number;
  /** For the shapes that set none. */
  borderRadius?: number;
}
interface SkeletonProps extends Look {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const LookContext = createContext<Look>({});

/** Draws `SkeletonItem`s in fixed colours; nearly everywhere `SkeletonContainer` is the one to take. */
export const SkeletonPlaceholder = ({ children, style, ...look }: SkeletonProps) => (
  <LookContext value={look}>
    <View aria-hidden style={style}>
      {children}
    </View>
  </LookContext>
);

/** The placeholder shapes of a screen that is still loading, in the colours of the theme. */
export function SkeletonContainer({ children, ...look }: SkeletonProps) {
  const { theme } = useTheme();
  return (
    <SkeletonPlaceholder
      speed={3000}
      backgroundColor={theme.divide_color}
      highlightColor={hexToRgba(theme.screen_background_color, 0.5)}
      borderRadius={3}
      {...look}
    >
      {children}
    </SkeletonPlaceholder>
  );
}

interface SkeletonItemProps extends ViewStyle {
  children?: ReactNode;
  style?: ViewStyle;
}

/** A shape of the skeleton, laid out by its props. With children it is invisible and only arranges them. */
export function SkeletonItem({ children, style, ...layout }: SkeletonItemProps) {
  const {
    backgroundColor = colors.gray300,
    highlightColor = '#FFFFFF80',
    speed = 1500,
    borderRadius,
  } = use(LookContext);
  if (children) return <View style={[layout, style]}>{children}</View>;
  return (
    <View style={[styles.shape, { backgroundColor, borderRadius }, layout, style]}>
      {speed ? <SkeletonLight {...{ backgroundColor, highlightColor, speed }} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ shape: { overflow: 'hidden' } });
