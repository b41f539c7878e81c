import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';

/** The title in the header of a merchant's page. */
export const HeaderTitle = ({ children }: { children: string }) => (
  <Typography role="heading" numberOfLines={1} fontSize={16} fontWeight={600} color={colors.black}>
    {children}
  </Typography>
);
