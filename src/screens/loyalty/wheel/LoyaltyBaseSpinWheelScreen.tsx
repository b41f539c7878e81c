import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoyaltyHistoryItem } from '@/components/loyalty/LoyaltyHistoryItem';
import {
  SkeletonLoyaltyBaseSpinWheel,
  SkeletonLoyaltyBaseSpinWheelHistory,
} from '@/components/loyalty/skeletons';
import { EndOfList } from '@/components/ui/EndOfList';
import { FlatList } from '@/components/ui/FlatList';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { refreshLoyaltyAllApi } from '@/services/loyalty/useLoyalty';
import { useLoyaltyShop } from '@/services/loyalty/useLoyaltyShop';
import { useLoyaltySpinWheel } from '@/services/loyalty/useLoyaltySpinWheel';
import { LoyaltyBaseSpinWheel } from './LoyaltyBaseSpinWheel';

/** The wheel of fortune, and below it what the member has won there. */
export function LoyaltyBaseSpinWheelScreen() {
  const { bottom } = useSafeAreaInsets();
  const { loyaltyShopData, isLoyaltyShopDataLoading } = useLoyaltyShop();
  const history = useLoyaltySpinWheel();

  if (isLoyaltyShopDataLoading)
    return (
      <View style={styles.content}>
        <SkeletonLoyaltyBaseSpinWheel />
        <SkeletonLoyaltyBaseSpinWheelHistory numb={11} />
      </View>
    );
  if (!loyaltyShopData?.gamify?.spinWheel) return <LoyaltyBaseSpinWheelHistoryEmpty />;
  return (
    <FlatList
      data={history.loyaltySpinWheelHistoriesData}
      keyExtractor={({ createdAt, action }, index) => `${createdAt}-${action}-${index}`}
      renderItem={({ item }) => <LoyaltyHistoryItem {...item} />}
      ListHeaderComponent={LoyaltyBaseSpinWheel}
      ListFooterComponent={
        history.isLoyaltySpinWheelHistoriesLoading ? (
          <SkeletonLoyaltyBaseSpinWheelHistory numb={3} />
        ) : (
          <EndOfList {...history.paging} />
        )
      }
      onEndReached={history.paging.onEndReached}
      onRefresh={refreshLoyaltyAllApi}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
    />
  );
}

/** In the place of the wheel when the shop has none. */
function LoyaltyBaseSpinWheelHistoryEmpty() {
  const { t } = useTranslation();
  return (
    <View style={styles.empty}>
      <Typography
        role="heading"
        fontSize={16}
        fontWeight={500}
        textAlign="center"
        colorVariant="primary"
      >
        {t('integrations:empty_excluded_customers_title')}
      </Typography>
      <Typography lineHeight={18} textAlign="center" colorVariant="secondary">
        {t('integrations:empty_excluded_customers_description')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: 16, gap: 14 },
  empty: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 32 },
});
