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
import { markPlace } from '@/routing/markPlace';
import { navigateNow } from '@/routing/navigate';
import type { LoyaltyGain } from '@/services/loyalty/types';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { useOnce } from '@/utils/once';
import { pause } from '@/utils/pause';

/** Milliseconds: one after the other leaves, then the rewards come. */
const MODAL_LEAVES = 800;
const REWARDS_COME = 400;

/** Names the gift that a surprise held. */
export const LoyaltyBaseDailyLoginGreetingModal = NiceModal.create(
  ({ gain }: { gain: LoyaltyGain }) => {
    const { t } = useTranslation();
    const { formatLoyaltyPoints, getPointBranding } = useLoyalty();
    const frame = useRef<WrapperNiceModalRef>(null);
    const gift_title =
      gain.reward?.title || `${formatLoyaltyPoints(gain.points)} ${getPointBranding(gain.points)}`;

    const leave = useOnce(async () => {
      frame.current?.closeModal();
      await pause(MODAL_LEAVES);
      void NiceModal.hide(MODAL_IDS.LOYALTY_BASE_DAILY_LOGIN_MODAL);
    });
    const claim = useOnce(async () => {
      const isStillHere = markPlace();
      await leave();
      await pause(REWARDS_COME);
      if (isStillHere()) navigateNow('LoyaltyNavigator', { screen: 'LoyaltyBaseMyRewardsScreen' });
    });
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
        <Button
          fullWidth
          title={t('integrations:spin_wheel_reward_button')}
          onPress={() => void claim()}
        />
        <Button variant="plain" title={t('common:button_cancel')} onPress={() => void leave()} />
      </WrapperNiceModal>
    );
  },
);

const styles = StyleSheet.create({
  room: { paddingHorizontal: 16 },
  body: { alignItems: 'center', gap: 12 },
  text: { marginBottom: 4 },
});
