import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoyaltyShop } from '@/services/loyalty/useLoyaltyShop';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { EarnedPoints } from './EarnedPoints';

/** Milliseconds that an amount must hold before its points are asked for. */
const STILL = 800;

function useStill(amount: number) {
  const [still, setStill] = useState(amount);
  useEffect(() => {
    const timer = setTimeout(setStill, STILL, amount);
    return () => clearTimeout(timer);
  }, [amount]);
  return still;
}

/** Tells on a product's page how many points it earns. */
export function LoyaltyBaseMemberRewardSection({ amount }: { amount: number }) {
  const { theme } = useTheme();
  const { loyaltyShopData } = useLoyaltyShop();
  const look = loyaltyShopData?.widget?.pointCalculatorSettings?.productDetail;
  const ground =
    (look?.colorSchemeType === 'custom' && look.primaryColor) || theme.button_background_color;
  return (
    <EarnedPoints
      amount={useStill(amount)}
      color={readableOn(ground, look?.secondaryColor || theme.button_text_color)}
      style={[styles.box, { backgroundColor: ground, borderRadius: theme.border_radius }]}
    />
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 44, paddingVertical: 8, paddingHorizontal: 12 },
});
