import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { Button } from './Button';
import { Typography, type TypographyProps } from './Typography';

interface ApologyProps extends Pick<TypographyProps, 'isTold'> {
  /** What is missing; without it a page. */
  message?: string;
  /** What to do; without it a look at the connection. */
  hint?: string;
  /** Without it there is nothing to try again. */
  onRetry?: () => void;
  /** Lies over what failed. */
  isCover?: boolean;
}

/** In the place of what could not be loaded: says so, and what to do. */
export function Apology({ message, hint, onRetry, isTold, isCover = false }: ApologyProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View
      style={[
        styles.middle,
        isCover && [StyleSheet.absoluteFill, { backgroundColor: theme.background }],
      ]}
    >
      <Typography
        accessibilityRole="alert"
        isTold={isTold}
        fontSize={16}
        fontWeight={500}
        textAlign="center"
      >
        {message ?? t('common:screen_failed')}
      </Typography>
      {onRetry && (
        <>
          <Typography textAlign="center" colorVariant="secondary">
            {hint ?? t('common:screen_failed_hint')}
          </Typography>
          <Button title={t('common:button_try_again')} onPress={onRetry} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
