import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import { markPlace } from '@/routing/markPlace';
import { navigateNow } from '@/routing/navigate';
import { navigateLoginScreen } from '@/routing/signIn';
import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { accentColor } from '@/theme/accentColor';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { useOnce } from '@/utils/once';
import { pause } from '@/utils/pause';
import { loyaltyGamifyCongratulationIcon } from '../icons';

/** Milliseconds that the greeting takes to come and to go. */
const FADE = 800;
/** Milliseconds until the next thing comes. */
const PAUSE = 1000;

interface ReceivingProps {
  /** Who sent the invitation. */
  fullName: string;
}

/** Greets who came with a friend's invitation: guests join for their gift, members buy for the friend's. */
export const LoyaltyReferralReceivingModal = NiceModal.create(({ fullName }: ReceivingProps) => {
  const { t } = useTranslation();
  const { hide } = useModal();
  const isMember = useAppStore(({ customer }) => Boolean(customer.id));
  const say = (key: string) =>
    t(`integrations:modal_referral_to_${isMember ? 'buy' : 'signup'}_${key}`, {
      member_first_name: fullName,
    });

  const close = () => {
    void hide();
    // once for each invitation that is opened
    useLoyaltyStore.getState().setReferral({ action: 'isOpen', payload: false });
  };
  const goOn = useOnce(async () => {
    const isStillHere = markPlace();
    close();
    await pause(PAUSE);
    if (!isStillHere()) return;
    if (isMember) navigateNow('ProductsScreen');
    else navigateLoginScreen({ type: 'register' });
  });

  return (
    <WrapperNiceModal
      isBottom={false}
      onClose={close}
      accessibilityLabel={say('title')}
      customStyles={{ modal: styles.room }}
      modalProps={{
        animationIn: 'fadeIn',
        animationOut: 'fadeOut',
        animationInTiming: FADE,
        animationOutTiming: FADE,
      }}
      style={styles.body}
    >
      <SvgText xml={loyaltyGamifyCongratulationIcon} width={96} height={112} />
      <Typography role="heading" fontSize={16} fontWeight={600} textAlign="center">
        {say('title')}
      </Typography>
      <Typography textAlign="center">{say('description')}</Typography>
      {isMember ? (
        <FriendsGift
          text={say('description2')}
          button={say('button')}
          onPress={() => void goOn()}
        />
      ) : (
        <AccentButton title={say('button')} onPress={() => void goOn()} />
      )}
    </WrapperNiceModal>
  );
});

interface AccentButtonProps {
  title: string;
  onPress: () => void;
}

function AccentButton(props: AccentButtonProps) {
  const { theme } = useTheme();
  const color = accentColor(theme);
  return (
    <Button
      {...props}
      textColor={readableOn(color, colors.white)}
      style={[styles.pill, { backgroundColor: color, borderColor: color }]}
    />
  );
}

function FriendsGift({
  text,
  button,
  onPress,
}: Record<'text' | 'button', string> & Pick<AccentButtonProps, 'onPress'>) {
  const { theme } = useTheme();
  return (
    <View style={[styles.panel, { borderColor: theme.divide_color }]}>
      <Typography fontSize={12} style={styles.text}>
        {text}
      </Typography>
      <AccentButton title={button} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { padding: 16 },
  body: { alignItems: 'center', gap: 12 },
  pill: { minHeight: 44, borderRadius: 22 },
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: '40%' },
});
