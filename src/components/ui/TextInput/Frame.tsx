import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { isNumber } from '@/utils/isNumber';

interface FrameProps {
  isFocused: boolean;
  hasError: boolean;
  isTall: boolean;
  /** Wins over the theme's. */
  background?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box around a text field; its border shows focus and errors. */
export function Frame({ isFocused, hasError, isTall, background, style, children }: FrameProps) {
  const { theme } = useTheme();
  const radius = theme.button_border_radius;
  const look = {
    borderRadius: isNumber(radius) ? Number(radius) / 2 : 8,
    backgroundColor: background || theme.block_background_color || colors.white,
    borderColor: isFocused ? theme.text : theme.divide_color || colors.gray400,
  };
  return (
    <View style={[styles.frame, isTall && styles.tall, look, hasError && styles.wrong, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    overflow: 'hidden',
    // Unseen. With a first shadow iPhones would move the field, and put the keyboard away while people mend a mistake.
    boxShadow: '0 0 0 transparent',
  },
  tall: { height: 100, paddingVertical: 8, alignItems: 'flex-start' },
  wrong: { borderColor: colors.red700, boxShadow: `0 0 2px ${colors.red300}` },
});
