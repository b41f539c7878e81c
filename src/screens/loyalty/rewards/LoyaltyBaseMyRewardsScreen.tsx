import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SkeletonLoyaltyBaseRewardItem } from '@/components/loyalty/skeletons';
import { Apology } from '@/components/ui/Apology';
import { FlatList } from '@/components/ui/FlatList';
import { Typography } from '@/components/ui/Typography';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { keyOfReward } from '@/services/loyalty/useUsableRewards';
import { useTheme } from '@/theme/theme';
import { LoyaltyBaseRewardItem } from './LoyaltyBaseRewardItem';
import { useMyRewards } from './useMyRewards';

/** The reward codes that a member can still use. */
export function LoyaltyBaseMyRewardsScreen() {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { getCustomContentWithPointBranding } = useLoyalty();
  const { rewards, ...query } = useMyRewards();

  if (query.hasFailed) return <Apology onRetry={query.refetch} />;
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
      ListFooterComponent={
        query.isFetchingNextPage ? (
          <ActivityIndicator size={30} color={theme.button_background_color} />
        ) : null
      }
      onEndReached={query.fetchNextPage}
      onRefresh={query.refetch}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { padding: 16, gap: 10 } });
