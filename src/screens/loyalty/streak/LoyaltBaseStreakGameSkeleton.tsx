import { StyleSheet, View } from 'react-native';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { BackgroundLayouts } from './BackgroundLayouts';
import { AMBER, CARD_HEIGHT } from './look';

/** In the place of the card while its prize is being claimed. */
export const LoyaltBaseStreakGameSkeleton = ({ borderRadius = 0 }: { borderRadius?: number }) => (
  <View aria-busy style={[styles.card, { borderRadius }]}>
    <BackgroundLayouts />
    <SkeletonContainer>
      <SkeletonItem alignItems="center" gap={20}>
        <SkeletonItem width={220} height={24} borderRadius={12} />
        <SkeletonItem width={150} height={20} borderRadius={9} />
        <SkeletonItem width={90} height={90} borderRadius={28} />
        <SkeletonItem width={270} height={10} borderRadius={5} />
        <SkeletonItem width={270} height={40} borderRadius={borderRadius} />
      </SkeletonItem>
    </SkeletonContainer>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 24,
    padding: 32,
    minHeight: CARD_HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: AMBER,
  },
});
