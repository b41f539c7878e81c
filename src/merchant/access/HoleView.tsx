import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/palette';
import { hexToRgba } from '@/utils/hexToRgba';

const SIZE = 240;
/** Wide enough to reach every edge of the largest screen. */
const VEIL = 2000;

/** Darkens the camera's picture but for a square, into which the code belongs. */
export function HoleView({ children }: { children: ReactNode }) {
  return (
    <View style={styles.place}>
      <View style={styles.window}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1.4, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 32 },
  window: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 3,
    borderColor: colors.white,
    boxShadow: `0 0 0 ${VEIL}px ${hexToRgba(colors.black, 0.6)}`,
  },
});
