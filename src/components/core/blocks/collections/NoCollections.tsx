import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';

/** In place of the shop's collections: there are none, or they could not be read. */
export function NoCollections({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.message}>
      <Typography fontSize={16} textAlign="center" accessibilityRole={onRetry && 'alert'}>
        {onRetry ? t('product:collection_list_failed') : t('product:collection_list_empty')}
      </Typography>
      {onRetry ? <Button title={t('common:button_try_again')} onPress={onRetry} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 16, paddingVertical: 64 },
});
