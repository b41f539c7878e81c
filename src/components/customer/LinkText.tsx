import { Typography } from '@/components/ui/Typography';
import { TouchableOpacity, type TouchableOpacityProps } from '@/components/ui/TouchableOpacity';

/** The same in every theme, as people know it from web pages. */
export const LINK_COLOR = '#2C6ECB';

interface LinkTextProps extends Omit<TouchableOpacityProps, 'children'> {
  title: string;
}

/** A link of the sign-in forms. */
export const LinkText = ({ title, ...props }: LinkTextProps) => (
  <TouchableOpacity accessibilityRole="link" hitSlop={12} {...props}>
    <Typography fontWeight={500} color={LINK_COLOR}>
      {title}
    </Typography>
  </TouchableOpacity>
);
