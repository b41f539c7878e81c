import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useCurrency } from '@/i18n/money';
import { useTranslation } from '@/i18n/translator';
import { earnPoint } from '@/services/loyalty/earnPoint';
import type { LoyaltyEarningRule } from '@/services/loyalty/types';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { useAppStore } from '@/stores/appStore';
import { useTheme } from '@/theme/theme';

/** Other events show the title that the merchant gave the rule. */
const TITLES: Partial<Record<string, string>> = {
  create_account: 'integrations:create_an_account',
  complete_order: 'integrations:complete_an_order',
  subscribe_newsletter: 'integrations:subscribe_for_newsletter',
  happy_birthday: 'integrations:happy_birthday',
  complete_profile: 'integrations:complete_profile',
  enable_notification: 'integrations:allow_mobile_notifications',
  allow_mobile_notifications: 'integrations:allow_mobile_notifications',
  share_product: 'integrations:share_product_from_mobile',
  leave_review: 'integrations:review_product_title',
  follow_instagram: 'integrations:follow_on_instagram',
  share_instagram: 'integrations:share_instagram',
  like_instagram: 'integrations:like_instagram',
  follow_x: 'integrations:follow_on_x',
  share_x: 'integrations:share_on_x',
  like_fb: 'integrations:like_on_facebook',
  share_fb: 'integrations:share_on_facebook',
  join_fb_group: 'integrations:join_a_facebook_group',
  follow_tiktok: 'integrations:follow_on_tiktok',
  share_tiktok: 'integrations:share_tiktok',
  share_linkedin: 'integrations:share_on_linkedIn',
  follow_linkedin: 'integrations:follow_on_linkedIn',
  subscribe_youtube: 'integrations:subscribe_on_youtube',
  follow_pinterest: 'integrations:follow_on_pinterest',
  share_pinterest: 'integrations:share_pinterest',
  retweet: 'integrations:retweet',
};

/** What a rule gives: "50 points", or for orders "5 points per $10.00 spent". */
function useReward({ event, rewardValue = 0, settings }: LoyaltyEarningRule) {
  const { t } = useTranslation();
  const { formatCurrency } = useCurrency();
  const { formatLoyaltyPoints, getPointBranding } = useLoyalty();
  if (event !== 'complete_order')
    return `${formatLoyaltyPoints(rewardValue)} ${getPointBranding(Number(rewardValue))}`;
  const amount = formatCurrency(settings?.redemptionAmount || settings?.amountSpent || 1);
  return t('integrations:points_for_every_amount', { points: rewardValue, amount });
}

/** One way to earn points, and the button that runs it. A guest can do nothing but join. */
export function LoyaltyBaseEarningItem(rule: LoyaltyEarningRule) {
  const { id, event, title: own = '', rewardValue, settings } = rule;
  const { t } = useTranslation('integrations');
  const { theme } = useTheme();
  const { getCustomContentWithPointBranding } = useLoyalty();
  const isGuest = useAppStore(({ customer }) => !customer.id);
  const [isRunning, setRunning] = useState(false);
  const reward = useReward(rule);
  if (event === 'google_maps_review') return null; // it can't be done from here

  const isOff = isGuest !== (event === 'create_account');
  const title = t(TITLES[event] ?? own);
  const button = getCustomContentWithPointBranding({
    key: 'button_get_points',
    pointValue: rewardValue,
  });
  const press = () => {
    setRunning(true);
    const payload = { earningId: id, urlSocial: settings?.urlSocial };
    earnPoint({ action: event, payload })
      .catch(() => {})
      .finally(() => setRunning(false));
  };
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: theme.divide_color, borderRadius: theme.border_radius },
        isOff && styles.off,
      ]}
    >
      <View style={styles.texts}>
        <Typography fontWeight={500} numberOfLines={2}>
          {title}
        </Typography>
        <Typography fontSize={12}>{reward}</Typography>
      </View>
      <View style={styles.button}>
        <Button
          variant="secondary"
          title={button}
          accessibilityLabel={`${button}, ${title}`}
          disabled={isOff}
          isLoading={isRunning}
          onPress={press}
          style={isOff && styles.dimmedOnce}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // a button of large letters stands below the texts
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    minHeight: 65,
  },
  off: { opacity: 0.6 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: '45%', gap: 4 },
  button: { maxWidth: '100%' },
  dimmedOnce: { opacity: 1 },
});
