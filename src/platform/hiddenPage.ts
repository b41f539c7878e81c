import type { ViewStyle } from 'react-native';

/** A page that works unseen. Phones slow down the scripts of one that takes no room at all. */
export const hiddenPage: ViewStyle = {
  position: 'absolute',
  width: '100%',
  height: 1,
  opacity: 0,
};
