import { queryClient } from '@/services/clients/queryClient';
import { useAppStore, type Customer } from '@/stores/appStore';
import { useUtilsStore } from '@/stores/utilsStore';
import type { CustomerRecord } from './customerApi';
import { customerQueryKeys, customerQueryService, unify } from './customerQueryService';
import { getCustomerAccessToken } from './customerSession';

/** The signed-in shopper as the shop knows them now. Fails when it can't be told, or there is none. */
export async function readCustomer(): Promise<CustomerRecord> {
  const token = getCustomerAccessToken();
  const isHeadless = useAppStore.getState().customerHeadless.accessToken !== '';
  const query = customerQueryService.getCustomer(token, isHeadless);
  const answer = await queryClient.fetchQuery({ ...query, staleTime: 0 });
  // who watches goes on with the new token: a reading that has renewed it ends with what was known before
  return token === getCustomerAccessToken() ? unify(answer.data.data.customer!) : readCustomer();
}

/** For who comes back to their own data: an address may have been added at the checkout. */
export function readCustomerAnew() {
  const { isRefreshToken: isRenewed } = useUtilsStore.getState(); // until then a reading waits by itself
  if (isRenewed && getCustomerAccessToken()) void readCustomer().catch(() => undefined);
}

/** Shows what the shopper has changed. A reading under way may know nothing of it, and begins anew. */
export async function showChange(changed: Partial<Customer>) {
  useAppStore.getState().setCustomer(changed);
  const reading = { queryKey: customerQueryKeys.getCustomer(getCustomerAccessToken()) };
  if (queryClient.isFetching(reading) === 0) return;
  await queryClient.cancelQueries(reading);
  readCustomerAnew();
}
