import { useMemo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoyaltyHistoryItem } from '@/components/loyalty/LoyaltyHistoryItem';
import { SkeletonLoyaltyHistoryItem } from '@/components/loyalty/skeletons';
import { Apology } from '@/components/ui/Apology';
import { EndOfList } from '@/components/ui/EndOfList';
import { FlatList } from '@/components/ui/FlatList';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useLoyaltyHistory } from '@/services/loyalty/useLoyaltyHistory';
import { groupHistoryByMonth } from './groupHistoryByMonth';

/** Every change of the shopper's points, by month. */
export function HistoryList({ header }: { header?: ReactElement }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const history = useLoyaltyHistory({ isAnew: true });
  const items = useMemo(() => groupHistoryByMonth(history.historyData), [history.historyData]);
  const refetch = () => void history.refetch();

  if (history.hasFailed) return <Apology onRetry={refetch} />;
  if (history.isLoading)
    return (
      <View style={styles.content}>
        {header}
        <SkeletonLoyaltyHistoryItem />
      </View>
    );
  return (
    <FlatList
      data={items}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) =>
        item.type === 'header' ? (
          <Typography role="heading" fontWeight={600} lineHeight={20} style={styles.month}>
            {item.data}
          </Typography>
        ) : (
          <LoyaltyHistoryItem {...item.data} />
        )
      }
      ListHeaderComponent={header}
      ListEmptyComponent={
        <Typography colorVariant="secondary">{t('storefront:point_balance_empty')}</Typography>
      }
      ListFooterComponent={<EndOfList {...history.paging} />}
      onEndReachedThreshold={0.5}
      onEndReached={history.paging.onEndReached}
      onRefresh={refetch}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 32 }]}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: 16, gap: 10 },
  month: { marginTop: 6 },
});
