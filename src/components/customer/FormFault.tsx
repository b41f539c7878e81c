import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';

/** Why a form could not be sent. */
export const FormFault = ({ text }: { text: string }) => (
  <Typography accessibilityRole="alert" lineHeight={20} color={colors.red700}>
    {text}
  </Typography>
);
