import { queryClient } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { customerQueryService, unify } from './customerQueryService';
import { getCustomerAccessToken } from './customerSession';

/** The signed-in shopper as the shop knows them now. Fails when it can't be told, or there is none. */
export async function readCustomer() {
  const isHeadless = useAppStore.getState().customerHeadless.accessToken !== '';
  const query = customerQueryService.getCustomer(getCustomerAccessToken(), isHeadless);
  const answer = await queryClient.fetchQuery({ ...query, staleTime: 0 });
  return unify(answer.data.data.customer!);
}
