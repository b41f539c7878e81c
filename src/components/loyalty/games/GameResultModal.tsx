import NiceModal from '@ebay/nice-modal-react';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import { navigateNow } from '@/routing/navigate';
import type { LoyaltyGain } from '@/services/loyalty/types';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { loyaltyGamifyCongratulationIcon } from '../icons';
import { hasWon, outcomeOf, type Game } from './outcome';

interface GameResultProps {
  type?: Game;
  /** What the game gave. */
  responseData?: LoyaltyGain;
  /** Of the button that leads to the rewards. */
  buttonColor?: string;
  /** Plays again. */
  callBackFunction?: () => void;
}

const FADE = 200;

/** Tells how a game of the loyalty programme has ended. */
export const LoyaltyBaseGameResultModal = NiceModal.create(
  ({ type = 'spinWheel', responseData, buttonColor, callBackFunction }: GameResultProps) => {
    const { t } = useTranslation();
    const { theme } = useTheme();
    const frame = useRef<WrapperNiceModalRef>(null);
    const isReward = type === 'streakGame' || hasWon(responseData);
    const { title, text, reward, button } = outcomeOf(type, responseData);
    const hasCode = type === 'streakGame' || Boolean(responseData?.reward);
    const close = () => frame.current?.closeModal();
    const answer = () => {
      if (!close()) return;
      if (!isReward) callBackFunction?.();
      else if (hasCode) navigateNow('LoyaltyNavigator', { screen: 'LoyaltyBaseMyRewardsScreen' });
    };
    const color = isReward ? buttonColor : undefined;
    return (
      <WrapperNiceModal
        ref={frame}
        isBottom={false}
        accessibilityLabel={t(`integrations:${title}`)}
        customStyles={{ modal: styles.room }}
        modalProps={{
          animationIn: 'fadeIn',
          animationOut: 'fadeOut',
          animationInTiming: FADE,
          animationOutTiming: FADE,
        }}
        style={styles.body}
      >
        {isReward && <SvgText xml={loyaltyGamifyCongratulationIcon} width={96} height={112} />}
        <Typography
          role="heading"
          fontSize={16}
          lineHeight={20}
          fontWeight={600}
          textAlign="center"
          style={isReward && styles.under}
        >
          {t(`integrations:${title}`)}
        </Typography>
        <Typography lineHeight={17} textAlign="center" style={styles.text}>
          {t(`integrations:${text}`, { reward })}
        </Typography>
        <Button
          fullWidth
          title={t(`integrations:${button}`)}
          onPress={answer}
          textColor={color && readableOn(color, theme.button_text_color ?? '')}
          style={color ? { backgroundColor: color, borderColor: color } : undefined}
        />
        <View style={styles.close}>
          <CloseButton size={24} onPress={close} />
        </View>
      </WrapperNiceModal>
    );
  },
);

const styles = StyleSheet.create({
  room: { paddingHorizontal: 20 },
  body: { alignItems: 'center', gap: 8 },
  under: { marginTop: 18 },
  text: { marginBottom: 8 },
  close: { position: 'absolute', top: -16, end: 8 },
});
