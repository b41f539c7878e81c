import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoyaltyDailyLogin } from '@/components/loyalty/skeletons';
import { DAILY_LOGIN_TEMPLATE } from '@/services/loyalty/useLoyaltyDailyLogin';
import { useTheme } from '@/theme/theme';
import { bodyOf } from './bodyOf';
import { useCheckIn } from './useCheckIn';

/** The daily check-in on the loyalty home, in the look that the merchant chose. */
export function LoyaltyBaseDailyLoginSection() {
  const { theme } = useTheme();
  const { data, template, isLoading, isPending, earn } = useCheckIn();
  if (isLoading) return <SkeletonLoyaltyDailyLogin />;
  if (!data) return null;
  // its strip of days runs from edge to edge
  const isWide = bodyOf(template) === bodyOf(DAILY_LOGIN_TEMPLATE.BASIC);
  return (
    <View style={[styles.place, !isWide && styles.card, { borderRadius: theme.border_radius }]}>
      {createElement(bodyOf(template), { data, isPending, onEarn: earn })}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginBottom: 24 },
  card: { marginHorizontal: 16, overflow: 'hidden' },
});
