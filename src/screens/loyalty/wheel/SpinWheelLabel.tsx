import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  spinWheel_amountDiscountIcon,
  spinWheel_freeProductIcon,
  spinWheel_freeShippingIcon,
  spinWheel_goodLuckStar,
  spinWheel_percentageDiscountIcon,
  spinWheel_pointsIcon,
} from '@/components/loyalty/icons';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import type { LoyaltySpinWheelItem } from '@/services/loyalty/types';

const ICONS = new Map([
  ['good_luck', spinWheel_goodLuckStar],
  ['percentage_discount', spinWheel_percentageDiscountIcon],
  ['amount_discount', spinWheel_amountDiscountIcon],
  ['free_shipping', spinWheel_freeShippingIcon],
  ['free_product', spinWheel_freeProductIcon],
  ['bonus_point', spinWheel_pointsIcon],
]);
const GOLD = '#FFDA17';

/** On a narrow phone's small wheel a word such as "shipping" would not fit beside its icon, and be broken. */
const NARROW = 360;

interface SpinWheelLabelProps {
  item: LoyaltySpinWheelItem;
  color?: string;
}

/** What can be won in a segment of the wheel. */
export function SpinWheelLabel({ item: { event = '', title = '' }, color }: SpinWheelLabelProps) {
  const isNarrow = useWindowDimensions().width < NARROW;
  const iconSize = isNarrow ? 10 : 14;
  const xml = ICONS.get(event);
  const icon = xml && (
    <View style={styles.icon}>
      <SvgText xml={xml} width={iconSize} height={iconSize} color={GOLD} />
    </View>
  );
  return (
    <View style={styles.row}>
      {icon}
      <Typography
        fontSize={isNarrow ? 10 : 12}
        lineHeight={isNarrow ? 12 : 14}
        fontWeight={700}
        numberOfLines={2}
        maxFontSizeMultiplier={1.1} // a segment has no more room
        textAlign="center"
        color={color || GOLD}
        style={styles.title}
      >
        {title}
      </Typography>
      {/good luck/i.test(title) && icon}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
  icon: { flexShrink: 0 },
  title: { flexShrink: 1 },
});
