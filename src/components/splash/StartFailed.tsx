import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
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
  return (
    <View style={[styles.page, { backgroundColor: theme.background }]}>
      <View accessibilityRole="alert" style={styles.texts}>
        <Typography role="heading" fontSize={20} fontWeight={600} textAlign="center">
          {isLineDead
            ? t('common:no_internet_title', 'The shop can’t be reached')
            : t('common:start_failed', 'The shop could not be opened')}
        </Typography>
        <Typography textAlign="center" lineHeight={20} colorVariant="secondary">
          {isLineDead
            ? t('common:no_internet_message', 'Check your internet connection, then try again.')
            : t('common:start_failed_hint', 'This is on our side. Please try again in a moment.')}
        </Typography>
      </View>
      <Button fullWidth title={t('common:button_try_again', 'Try again')} {...retry} />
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
