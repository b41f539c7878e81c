import { navigate } from '@/routing/navigate';
import type { ParamsOf } from '@/routing/routeParams';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';

/** Opens what only members see: nothing as long as their record, which says whether they are one, is on its way. */
export function useMemberScreen() {
  const { hasLoyaltyCustomerInfoSettled } = useLoyaltyCustomer();
  return (params: ParamsOf<'LoyaltyNavigator'>) => {
    if (hasLoyaltyCustomerInfoSettled) navigate('LoyaltyNavigator', params);
  };
}
