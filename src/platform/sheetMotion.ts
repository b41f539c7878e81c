import { Platform } from 'react-native';

/**
 * The sheet package's own spring, which ends when the sheet is a point or two from its goal. The package says so in
 * words that reanimated 4 no longer knows: a sheet that nobody saw any more kept the presses from the page behind it.
 * Androids have a motion of fixed length.
 */
export const sheetMotion = Platform.select({
  android: undefined,
  default: {
    damping: 500,
    stiffness: 1000,
    mass: 3,
    overshootClamping: true,
    energyThreshold: 7e-6,
  },
});
