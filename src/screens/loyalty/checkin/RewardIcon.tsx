import { StyleSheet, View } from 'react-native';
import {
  dailyCheckIn_Checked,
  dailyCheckIn_amountDiscountIcon,
  dailyCheckIn_freeProductIcon,
  dailyCheckIn_freeShippingIcon,
  dailyCheckIn_percentageDiscountIcon,
  dailyCheckIn_pointsIcon,
  dailyCheckIn_storeCreditIcon,
} from '@/components/loyalty/icons';
import { SvgText } from '@/components/ui/SvgText';
import { useTranslation } from '@/i18n/translator';

const icons: Record<string, string> = {
  bonus_point: dailyCheckIn_pointsIcon,
  store_credit: dailyCheckIn_storeCreditIcon,
  free_product: dailyCheckIn_freeProductIcon,
  free_shipping: dailyCheckIn_freeShippingIcon,
  amount_discount: dailyCheckIn_amountDiscountIcon,
};

interface RewardIconProps {
  /** What a day gives. */
  type?: string;
  /** A tick takes the picture's place. */
  isDone: boolean;
  color: string;
  size?: number;
}

export function RewardIcon({ type = '', isDone, color, size = 28 }: RewardIconProps) {
  const { t } = useTranslation();
  const own = Object.hasOwn(icons, type) ? icons[type] : dailyCheckIn_percentageDiscountIcon;
  return (
    // the view keeps it above what lies behind the gift
    <View>
      <SvgText
        xml={isDone ? dailyCheckIn_Checked : own}
        width={size}
        height={size}
        fill={color}
        aria-label={isDone ? t('integrations:gift_collected') : undefined}
      />
    </View>
  );
}

/** Behind a gift that has been collected; its text is white. */
export const Shade = () => <View style={styles.shade} />;

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.55)' },
});
