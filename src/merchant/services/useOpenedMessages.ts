import { useEffect } from 'react';
import { push } from '@/platform/push';
import { useShopAdminStore } from '@/stores/shopAdmin';

/**
 * A message that merchants open on their own side, such as one that they have just sent, leads to its page once they
 * look at the shop. After a switch that would be another one, which doesn't have that page.
 */
export function useOpenedMessages() {
  const shop = useShopAdminStore((state) => state.shopAdminPreview?.shopDomain);
  useEffect(() => (shop ? () => push.onOpening(() => {})() : undefined), [shop]);
}
