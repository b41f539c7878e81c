import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/ui/Image';
import { SvgText } from '@/components/ui/SvgText';
import type { StreakStanding } from '@/services/loyalty/streakStanding';
import { colors } from '@/theme/palette';
import { streak_reward_bonus_point_icon, streak_reward_free_product_icon } from './artwork';

/** What a full streak wins: the product itself, or a drawing. */
export function StreakRewardImage({ event, product }: StreakStanding['prize']) {
  if (product?.image) return <Image source={product.image} style={styles.image} />;
  const icon =
    event === 'free_product' ? streak_reward_free_product_icon : streak_reward_bonus_point_icon;
  return (
    <View style={styles.box}>
      <SvgText xml={icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  image: { width: 100, height: 100, borderRadius: 28 },
  box: { padding: 20, borderRadius: 28, backgroundColor: colors.white },
});
