import type { QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';

/** What servers told a merchant, by the beginnings of the query keys. All else is for shoppers. */
export const MERCHANT_KEYS = ['adminAppDesign', 'analytic', 'auth', 'notificationAdmin', 'shop'];

const isForShoppers = (key: QueryKey = []) => !MERCHANT_KEYS.includes(String(key[0]));
const ofShop = { predicate: ({ queryKey }: { queryKey: QueryKey }) => isForShoppers(queryKey) };

/** Asks the shop anew for all that shoppers see: at once for what is on display, for the rest when it is wanted. */
export function refreshShop() {
  queryClient.removeQueries({ ...ofShop, type: 'inactive' });
  void queryClient.cancelQueries(ofShop); // what hangs would not be asked for anew
  void queryClient.invalidateQueries(ofShop);
}

/** Forgets all that shoppers were told. A merchant's screen that shows some of it asks the shop that is open now. */
export function forgetAnswers() {
  queryClient.removeQueries({ ...ofShop, type: 'inactive' });
  void queryClient.resetQueries(ofShop);
  // Changes wait for each other: those of the next shop must not wait for one that is still on its way.
  const mutations = queryClient.getMutationCache();
  for (const mutation of mutations.getAll())
    if (isForShoppers(mutation.options.mutationKey)) mutations.remove(mutation);
}
