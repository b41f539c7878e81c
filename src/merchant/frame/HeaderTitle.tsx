import { useWindowDimensions } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';

/** What the buttons on both sides of a title need. A phone's header would draw a longer one over them. */
const SIDES = 128;

interface TitleProps {
  children: string;
  role?: 'heading' | 'none';
}

export function Title({ children, role = 'heading' }: TitleProps) {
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

/** The title in the header of a merchant's page. The header calls this by itself: here is no place for hooks. */
export const HeaderTitle = ({ children }: { children: string }) => <Title>{children}</Title>;
