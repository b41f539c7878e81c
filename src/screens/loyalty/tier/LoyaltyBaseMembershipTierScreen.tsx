import { StyleSheet, View } from 'react-native';
import { SkeletonLoyaltyBaseCustomerCardNormal } from '@/components/loyalty/skeletons';
import { Apology } from '@/components/ui/Apology';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { ScrollView } from '@/components/ui/ScrollView';
import { useTranslation } from '@/i18n/translator';
import { useLoyaltyVipTier } from '@/services/loyalty/useLoyaltyVipTier';
import { LoyaltyBaseMembershipTierInfo } from './LoyaltyBaseMembershipTierInfo';
import { LoyaltyBaseMembershipTierList } from './LoyaltyBaseMembershipTierList';

/** The tier that a member holds, the way to the next one, and what every tier gives. */
export function LoyaltyBaseMembershipTierScreen() {
  const { t } = useTranslation();
  const {
    customerVipTier: tier,
    isLoyaltyVipTierLoading,
    refetchLoyaltyVipTier,
  } = useLoyaltyVipTier();
  const refresh = () => void refetchLoyaltyVipTier();
  if (isLoyaltyVipTierLoading)
    return (
      <View style={styles.waiting}>
        <SkeletonLoyaltyBaseCustomerCardNormal />
      </View>
    );
  if (!tier) return <Apology message={t('integrations:tier_not_loaded')} onRetry={refresh} />;
  return (
    <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}>
      <LoyaltyBaseMembershipTierInfo tier={tier} />
      <LoyaltyBaseMembershipTierList tier={tier} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ waiting: { padding: 16 } });
