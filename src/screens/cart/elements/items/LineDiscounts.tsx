import { StyleSheet, View } from 'react-native';
import { DiscountTag } from '@/components/assets/icons';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import type { CartLine } from '@/services/cart/types';
import type { DesignElement } from '@/stores/branding';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { linePrices } from './linePrices';

/** Which discounts a line has, and what they come to. */
export function LineDiscounts({ line, badge }: { line: CartLine; badge?: DesignElement }) {
  const { theme } = useTheme();
  const { percent } = linePrices(line);
  const names = line.discountAllocations.map(({ code, title }) => title || code).filter(Boolean);
  if (line.discountAllocations.length === 0) return null;
  const { border_radius, color, font_size, font_weight } = badge?.settings ?? {};
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Icon xml={DiscountTag} size={18} />
        <Typography fontWeight={500} style={styles.text}>
          {names.join(', ')}
        </Typography>
      </View>
      {percent > 0 && (
        <View
          style={[
            styles.badge,
            parseStyleSetting(badge?.settings),
            {
              backgroundColor: theme.label_background_color,
              borderRadius: border_radius ?? theme.border_radius,
            },
          ]}
        >
          <Typography
            fontSize={Number(font_size) || 12}
            fontWeight={font_weight || '500'}
            color={color || theme.label_text_color}
          >
            -{percent}%
          </Typography>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  names: { flexDirection: 'row', maxWidth: '100%', gap: 4 },
  text: { flexShrink: 1 },
  badge: { paddingHorizontal: 6, paddingVertical: 2 },
});
