import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useSaidAloud } from '@/components/ui/useSaidAloud';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { useTryAgain } from '@/utils/useTryAgain';

interface StartFailedProps {
  /** The server never got to answer. */
  isLineDead?: boolean;
  onRetry: () => void;
  /** The preview app can go back to its other shops. */
  onLeave?: () => void;
}

/** In the place of a shop that could not be had, with whose fault it was. */
export function StartFailed({ isLineDead = false, onRetry, onLeave }: StartFailedProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const retry = useTryAgain(onRetry);
  const title = isLineDead ? t('common:no_internet_title') : t('common:start_failed');
  const hint = isLineDead ? t('common:no_internet_message') : t('common:start_failed_hint');
  useSaidAloud(`${title}. ${hint}`);
  return (
    <View style={[styles.page, { backgroundColor: theme.background }]}>
      <View accessibilityRole="alert" style={styles.texts}>
        <Typography role="heading" fontSize={20} fontWeight={600} textAlign="center">
          {title}
        </Typography>
        <Typography textAlign="center" lineHeight={20} colorVariant="secondary">
          {hint}
        </Typography>
      </View>
      <Button fullWidth title={t('common:retry')} {...retry} />
      {onLeave && (
        <Button
          fullWidth
          variant="plain"
          title={t('zudovod:button_exit_preview_mode')}
          onPress={onLeave}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    gap: 12,
    padding: 24,
  },
  texts: { gap: 8, marginBottom: 12 },
});
