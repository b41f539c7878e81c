import { getCustomer, useAppStore } from '@/stores/appStore';
import { cleanShopifyPrefix } from '@/utils/shopifyId';

/** Whose messages are read: the customer's bare id; empty for a guest. */
export const getReader = () => ({ user_id: cleanShopifyPrefix(getCustomer().id) });

export const useReader = () => {
  const user_id = useAppStore(({ customer }) => cleanShopifyPrefix(customer.id));
  return { user_id };
};
