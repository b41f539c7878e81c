import { Typography } from '@/components/ui/Typography';
import type { DesignSettings } from '@/stores/branding';
import { colors } from '@/theme/palette';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { productItemStyles } from './productItemStyles';

interface BadgeLabelProps {
  isSoldOut?: boolean;
  settings?: DesignSettings;
  /** Of the picture or page that the badge stands on; the badge takes half of it. */
  borderRadius?: number;
  children: string;
}

/** The small label on a product's picture or beside its price: it looks the same wherever it stands. */
export function BadgeLabel({
  isSoldOut = false,
  settings = {},
  borderRadius = 0,
  children,
}: BadgeLabelProps) {
  const { theme } = useTheme();
  const color = isSoldOut
    ? theme.sold_out_text_color || colors.white
    : settings.color || theme.label_text_color;
  const backgroundColor = isSoldOut
    ? theme.sold_out_background_color || colors.gray700
    : settings.background_color || theme.label_background_color;
  return (
    <Typography
      numberOfLines={1}
      maxFontSizeMultiplier={1.5}
      fontWeight={500}
      color={color}
      style={[
        productItemStyles.badge,
        parseStyleSetting(settings),
        { color, backgroundColor, borderRadius: borderRadius / 2, overflow: 'hidden' },
      ]}
    >
      {children}
    </Typography>
  );
}
