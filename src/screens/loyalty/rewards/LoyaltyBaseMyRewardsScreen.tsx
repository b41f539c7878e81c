import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SkeletonLoyaltyBaseRewardItem } from '@/components/loyalty/skeletons';
import { Apology } from '@/components/ui/Apology';
import { EndOfList } from '@/components/ui/EndOfList';
import { FlatList } from '@/components/ui/FlatList';
import { Typography } from '@/components/ui/Typography';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { keyOfReward } from '@/services/loyalty/useUsableRewards';
import { LoyaltyBaseRewardItem } from './LoyaltyBaseRewardItem';
import { useMyRewards } from './useMyRewards';

/** The reward codes that a member can still use. */
export function LoyaltyBaseMyRewardsScreen() {
  const { bottom } = useSafeAreaInsets();
  const { getCustomContentWithPointBranding } = useLoyalty();
  const { rewards, paging, ...query } = useMyRewards();

  if (query.hasFailed) return <Apology onRetry={paging.retry} />;
  if (query.isLoading)
    return (
      <View style={styles.content}>
        <SkeletonLoyaltyBaseRewardItem />
      </View>
    );
  return (
    <FlatList
      data={rewards}
      keyExtractor={keyOfReward}
      renderItem={({ item }) => <LoyaltyBaseRewardItem reward={item} />}
      ListEmptyComponent={
        <Typography fontSize={16} textAlign="center" colorVariant="primary">
          {getCustomContentWithPointBranding({ key: 'user_rewards_empty' })}
        </Typography>
      }
      ListFooterComponent={<EndOfList {...paging} />}
      onEndReached={paging.onEndReached}
      onRefresh={query.refetch}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { padding: 16, gap: 10 } });
