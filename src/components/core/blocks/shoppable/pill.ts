import { StyleSheet } from 'react-native';

/** The dark glass under the buttons on a video. */
export const { pill } = StyleSheet.create({
  pill: { padding: 8, borderRadius: 120, backgroundColor: 'rgba(52, 52, 52, 0.60)' },
});
