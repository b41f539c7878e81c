import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { colors } from '@/theme/palette';
import { Typography } from '../Typography';

/** What is wrong with a field, also said aloud. */
export function ErrorText({ id, message }: { id: string; message: string }) {
  useEffect(() => {
    // browsers read it out by its role; phones have to be told
    AccessibilityInfo.announceForAccessibility(message);
  }, [message]);
  return (
    <Typography id={id} role="alert" fontSize={12} color={colors.red700}>
      {message}
    </Typography>
  );
}
