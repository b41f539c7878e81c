import { StyleSheet, View } from 'react-native';
import {
  loyaltyDailyLoginCheckIcon,
  loyaltyFriendReferralSection,
} from '@/components/loyalty/icons';
import { Button } from '@/components/ui/Button';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useLoyaltyReferral } from '@/services/loyalty/useLoyaltyReferral';
import { useLoyaltyShop } from '@/services/loyalty/useLoyaltyShop';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';

/** Invites members to bring friends; nothing when the shop gives nothing for it. */
export function LoyaltyBaseReferralRewardSection() {
  const { t } = useTranslation();
  const { theme, darkMode } = useTheme();
  const { loyaltyShopData } = useLoyaltyShop();
  const { rewardForReferringContent, rewardForReferredContent } = useLoyaltyReferral();
  const own = rewardForReferringContent();
  const friends = rewardForReferredContent();
  if (!loyaltyShopData?.referralEnabled || !(own || friends)) return null;

  const rewards = [
    own && `${t('integrations:referrer_reward')} ${own}`,
    friends && `${t('integrations:friend_reward')} ${friends}`,
  ].filter(Boolean);
  // the ground is light whatever the merchant's text colour
  const ink = darkMode ? theme.text : colors.black;
  return (
    <View style={[styles.banner, !darkMode && styles.light]}>
      <SvgText xml={loyaltyFriendReferralSection} />
      <Typography fontWeight={600} lineHeight={20} textAlign="center" color={ink}>
        {t('integrations:banner_refer_a_friend_title')}
      </Typography>
      <View style={styles.rewards}>
        {rewards.map((reward) => (
          <View key={reward} style={styles.reward}>
            <SvgText
              xml={loyaltyDailyLoginCheckIcon}
              width={10}
              height={10}
              fill={ink}
              style={styles.check}
            />
            <Typography lineHeight={20} color={ink} style={styles.text}>
              {reward}
            </Typography>
          </View>
        ))}
      </View>
      <Button
        title={
          own
            ? `${t('integrations:button_refer_a_friend_for_gift')} ${own}`
            : t('integrations:button_refer_a_friend')
        }
        style={styles.button}
        onPress={() => navigate('LoyaltyNavigator', { screen: 'LoyaltyBaseReferralScreen' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 16, paddingVertical: 28, paddingHorizontal: 16 },
  light: { backgroundColor: '#F6F6FA' },
  rewards: { alignSelf: 'stretch', gap: 16 },
  reward: { flexDirection: 'row', gap: 8 },
  check: { marginTop: 5 },
  text: { flex: 1 },
  button: { minHeight: 50, marginTop: 8 },
});
