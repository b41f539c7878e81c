import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { colors } from '@/theme/palette';
import { useAuthenticate } from '../services/useAuthenticate';

/** Seconds before another code may be sent. */
const WAIT = 120;
const inSeconds = (until: number) => Math.max(0, Math.ceil((until - Date.now()) / 1000));

/** Sends another code, after a while. */
export function ResendCode({ domain }: { domain: string }) {
  const { t } = useTranslation();
  const { getEmailOtp } = useAuthenticate();
  const [until, setUntil] = useState(() => Date.now() + WAIT * 1000);
  const [left, setLeft] = useState(WAIT);

  // A phone's timers rest while the merchant looks for the mail in another app: the clock counts.
  useEffect(() => {
    const timer = setInterval(() => {
      const seconds = inSeconds(until);
      setLeft(seconds);
      if (seconds === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [until]);

  const resend = () => {
    setLeft(WAIT);
    setUntil(Date.now() + WAIT * 1000);
    getEmailOtp({ shopify_domain: domain }).catch(() => {
      toastErrorAPI();
      setUntil(0); // nothing was sent, so there is nothing to wait for
      setLeft(0);
    });
  };
  const color = left > 0 ? colors.gray700 : colors.blue700;
  return (
    <HStack gap={8} style={styles.row}>
      <Typography color={colors.gray1000}>{t('zudovod:get_no_code')}</Typography>
      <TouchableOpacity hitSlop={12} disabled={left > 0 || !domain} onPress={resend}>
        <Typography color={color} style={styles.link}>
          {left > 0 ? `${t('zudovod:button_resend')} (${left})` : t('zudovod:button_resend')}
        </Typography>
      </TouchableOpacity>
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
});
