import { StyleSheet } from 'react-native';
import { colors } from '@/theme/palette';

const ground = colors.gray300;

/** What both sides' words stand in; the corner at the speaker's feet is sharper. */
export const bubble = {
  /** Of the assistant's. */
  ground,
  ...StyleSheet.create({
    box: { maxWidth: '95%', padding: 8, borderRadius: 16 },
    assistant: {
      alignSelf: 'flex-start',
      backgroundColor: ground,
      borderBottomStartRadius: 4,
    },
    human: { alignSelf: 'flex-end', borderBottomEndRadius: 4 },
  }),
};
