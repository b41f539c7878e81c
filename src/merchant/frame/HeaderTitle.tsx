import { useWindowDimensions } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';

/** What the buttons on both sides of a title need. A phone's header would draw a longer one over them. */
const SIDES = 128;

interface HeaderTitleProps {
  children: string;
  role?: 'heading' | 'none';
}

/** The title in the header of a merchant's page. A header calls what it is given, so it needs a function around this. */
export function HeaderTitle({ children, role = 'heading' }: HeaderTitleProps) {
  const { width } = useWindowDimensions();
  return (
    <Typography
      role={role}
      numberOfLines={1}
      maxFontSizeMultiplier={1.3}
      fontSize={16}
      fontWeight={600}
      color={colors.black}
      style={{ maxWidth: width - SIDES }}
    >
      {children}
    </Typography>
  );
}
