import { Typography } from '@/components/ui/Typography';
import { TouchableOpacity, type TouchableOpacityProps } from '@/components/ui/TouchableOpacity';
import { useLinkColor } from '@/theme/useLinkColor';

interface LinkTextProps extends Omit<TouchableOpacityProps, 'children'> {
  title: string;
}

/** A link of the sign-in forms. */
export const LinkText = ({ title, ...props }: LinkTextProps) => (
  <TouchableOpacity accessibilityRole="link" hitSlop={12} {...props}>
    <Typography fontWeight={500} color={useLinkColor()}>
      {title}
    </Typography>
  </TouchableOpacity>
);
