import { I18nManager } from 'react-native';
import type { beginAt as phone } from './sliderTrack';

/** The package counts from the left, but moves its thumbs from where the line begins. */
export const beginAt: typeof phone = (thumbSize, from) => {
  if (!I18nManager.isRTL) return undefined;
  const place = `calc((100% - ${thumbSize}px) * ${from} + ${thumbSize / 2}px)`;
  return { left: 'auto', right: from === undefined ? 0 : place };
};
