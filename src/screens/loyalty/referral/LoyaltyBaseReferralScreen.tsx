import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { loyaltyFriendReferralSection } from '@/components/loyalty/icons';
import { ScrollView } from '@/components/ui/ScrollView';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import { keyboardAware, KeyboardRoom } from '@/platform/KeyboardRoom';
import { useLoyaltyReferral } from '@/services/loyalty/useLoyaltyReferral';
import { useTheme } from '@/theme/theme';
import { ReferralCodeField } from './ReferralCodeField';
import { shareIcon } from './shareIcon';

const PICTURE = 124;

/** Invites friends: what both get for it, and the code that they come with. */
export function LoyaltyBaseReferralScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { rewardForReferringContent, rewardForReferredContent } = useLoyaltyReferral();
  const own = rewardForReferringContent();
  const friends = rewardForReferredContent();
  return (
    <KeyboardRoom>
      <ScrollView {...keyboardAware} style={styles.screen} contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <SvgText xml={loyaltyFriendReferralSection} width={PICTURE} height={PICTURE} />
        </View>
        <Typography lineHeight={20}>{t('integrations:refer_a_friend_description')}</Typography>
        <View style={styles.rewards}>
          {own && (
            <Typography
              lineHeight={20}
            >{`• ${t('integrations:referrer_reward')} ${own}`}</Typography>
          )}
          {friends && (
            <Typography
              lineHeight={20}
            >{`• ${t('integrations:friend_reward')} ${friends}`}</Typography>
          )}
        </View>
        <Typography lineHeight={20} style={styles.hint}>
          {t('integrations:personalize_referral_code')}
        </Typography>
        <View style={styles.row}>
          <ReferralCodeField />
          <TouchableOpacity
            accessibilityLabel={t('integrations:refer_a_friend')}
            onPress={() =>
              void NiceModal.show(MODAL_IDS.LOYALTY_BASE_REFERRAL_REWARD_SENDING_MODAL)
            }
            style={styles.share}
          >
            <SvgText xml={shareIcon} width={20} height={20} color={theme.primary_text_color} />
          </TouchableOpacity>
        </View>
      </ScrollView>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16 },
  picture: { alignItems: 'center', marginBottom: 28 },
  rewards: { paddingStart: 8 },
  hint: { marginTop: 30, marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  share: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
