import type { ViewStyle } from 'react-native';

/**
 * Where the coloured stretch of a slider begins: `from` is the place of the lower of two thumbs, from 0 to 1; with one
 * thumb it begins at the end of the track. Phones turn it with the layout.
 */
export const beginAt = (_thumbSize: number, _from?: number): ViewStyle | undefined => undefined;
