import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/product/ActivityIndicator';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useProducts } from '@/services/search/useProducts';
import { useTheme } from '@/theme/theme';

/** A page of which all is hidden leaves the list as long as it was, and such a list asks no more. */
function usePassEmptyPages() {
  const { products, isFetchingNextPage, hasFailedNextPage, fetchNextPage } = useProducts();
  const before = useRef<number>(undefined);
  const compare = useEffectEvent(() => {
    if (isFetchingNextPage) before.current = products?.length;
    else if (before.current === products?.length && !hasFailedNextPage) fetchNextPage();
  });
  useEffect(() => compare(), [isFetchingNextPage]);
}

/** Tells that more products are on their way, or asks what to do when they didn't come. */
export function EndOfList() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { isFetchingNextPage, hasFailedNextPage, fetchNextPage } = useProducts();
  usePassEmptyPages();
  if (isFetchingNextPage)
    return (
      <View style={styles.end}>
        <ActivityIndicator size={30} color={theme.text} />
      </View>
    );
  if (!hasFailedNextPage) return null;
  return (
    <View style={styles.end}>
      <Typography textAlign="center" accessibilityRole="alert">
        {t('product:products_next_failed', 'More products could not be loaded')}
      </Typography>
      <Button title={t('common:button_try_again', 'Try again')} onPress={fetchNextPage} />
    </View>
  );
}

const styles = StyleSheet.create({ end: { alignItems: 'center', gap: 12, paddingVertical: 8 } });
