import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';

interface NoProductProps {
  /** The shop doesn't have it; else it could not be loaded. */
  isGone: boolean;
  onRetry: () => void;
}

/** In place of a product's page. */
export function NoProduct({ isGone, onRetry }: NoProductProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.middle}>
      <Typography fontSize={16} fontWeight={500} textAlign="center" accessibilityRole="alert">
        {isGone
          ? t('product:product_not_available')
          : t('product:product_failed', 'The product could not be loaded')}
      </Typography>
      {isGone ? null : (
        <>
          <Typography textAlign="center" colorVariant="secondary">
            {t('common:screen_failed_hint', 'Check your connection, then try again.')}
          </Typography>
          <Button title={t('common:button_try_again', 'Try again')} onPress={onRetry} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
