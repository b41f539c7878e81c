import { StyleSheet, View } from 'react-native';
import { ScrollViewScreenComponent } from '@/components/core/engine/ScrollViewScreenComponent';
import { AppTitle } from '@/components/ui/AppTitle';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigateToHomeScreen } from '@/routing/drawerScreens';
import { useParams } from '@/routing/useParams';
import { handleEmailRecover } from '@/services/customer/recoverPassword';
import { useLinkColor } from '@/theme/useLinkColor';
import { useCountdown } from './useCountdown';

/** Seconds before the e-mail can be sent again. */
const WAIT = 60;

/** Says where the link was sent to. */
export function RecoverEmailSuccessScreen() {
  const { t } = useTranslation();
  const { email } = useParams('RecoverEmailSuccessScreen');
  const linkColor = useLinkColor();
  const { left, restart } = useCountdown(WAIT);
  const resend = () => {
    restart();
    if (email) void handleEmailRecover({ email });
  };
  return (
    <ScrollViewScreenComponent contentContainerStyle={styles.content}>
      <View style={styles.texts}>
        <AppTitle />
        <Typography role="heading" fontSize={24} fontWeight={500} textAlign="center">
          {t('account:recovery_link_sent')}
        </Typography>
        <Typography lineHeight={20} textAlign="center">
          {t('account:recovery_link_sent_description')}{' '}
          <Typography color={linkColor}>{email}</Typography>
        </Typography>
      </View>
      {email ? (
        <Button
          fullWidth
          variant="secondary"
          title={[t('account:button_resend_recovery'), left > 0 && `(${left})`]
            .filter(Boolean)
            .join(' ')}
          disabled={left > 0}
          onPress={resend}
        />
      ) : null}
      <Button
        fullWidth
        title={t('account:button_back_home')}
        onPress={() => void navigateToHomeScreen()}
      />
    </ScrollViewScreenComponent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingVertical: 40 },
  texts: { alignItems: 'center', gap: 20, marginBottom: 34 },
});
