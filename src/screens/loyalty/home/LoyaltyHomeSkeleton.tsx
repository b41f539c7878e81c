import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import {
  SkeletonLoyaltyBaseCustomerCardNormal,
  SkeletonLoyaltyBaseEarningItem,
} from '@/components/loyalty/skeletons';

/** In the place of the loyalty home until it is known what the shop's programme has. */
export const LoyaltyHomeSkeleton = () => (
  <View style={styles.screen}>
    <Header title="integrations:loyalty" />
    <View style={styles.content}>
      <SkeletonLoyaltyBaseCustomerCardNormal />
      <SkeletonLoyaltyBaseEarningItem />
    </View>
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { gap: 24, padding: 16 } });
