import NiceModal from '@ebay/nice-modal-react';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { loyaltyGamifyCongratulationIcon } from '@/components/loyalty/icons';
import { Button } from '@/components/ui/Button';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import { navigateNow } from '@/routing/navigate';
import type { LoyaltyGain } from '@/services/loyalty/types';
import { useLoyalty } from '@/services/loyalty/useLoyalty';

/** Milliseconds from a press: one after the other leaves, then the rewards come. */
const MODAL_LEAVES = 800;
const REWARDS_COME = 1200;

/** Names the gift that a surprise held. */
export const LoyaltyBaseDailyLoginGreetingModal = NiceModal.create(
  ({ gain }: { gain: LoyaltyGain }) => {
    const { t } = useTranslation();
    const { formatLoyaltyPoints, getPointBranding } = useLoyalty();
    const frame = useRef<WrapperNiceModalRef>(null);
    const gift_title =
      gain.reward?.title || `${formatLoyaltyPoints(gain.points)} ${getPointBranding(gain.points)}`;

    const leave = () => {
      frame.current?.closeModal();
      const id = MODAL_IDS.LOYALTY_BASE_DAILY_LOGIN_MODAL;
      setTimeout(() => void NiceModal.hide(id), MODAL_LEAVES);
    };
    const claim = () => {
      leave();
      setTimeout(
        () => navigateNow('LoyaltyNavigator', { screen: 'LoyaltyBaseMyRewardsScreen' }),
        REWARDS_COME,
      );
    };
    const title = t('integrations:spin_wheel_reward_title');
    return (
      <WrapperNiceModal
        ref={frame}
        isBottom={false}
        accessibilityLabel={title}
        customStyles={{ modal: styles.room }}
        style={styles.body}
      >
        <SvgText xml={loyaltyGamifyCongratulationIcon} width={96} height={112} />
        <Typography role="heading" fontSize={16} fontWeight={600} textAlign="center">
          {title}
        </Typography>
        <Typography textAlign="center" colorVariant="secondary" style={styles.text}>
          {t('integrations:modal_daily_check_in_greeting_body', { gift_title })}
        </Typography>
        <Button fullWidth title={t('integrations:spin_wheel_reward_button')} onPress={claim} />
        <Button variant="plain" title={t('common:button_cancel')} onPress={leave} />
      </WrapperNiceModal>
    );
  },
);

const styles = StyleSheet.create({
  room: { paddingHorizontal: 16 },
  body: { alignItems: 'center', gap: 12 },
  text: { marginBottom: 4 },
});
