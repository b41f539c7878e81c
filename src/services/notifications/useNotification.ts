import { useQuery } from '@tanstack/react-query';
import { useAppStore } from '@/stores/appStore';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { notificationQueryService } from './notificationQueryService';

/** How many messages the shopper has not read; nothing while the count isn't known. */
export function useNotification() {
  const user_id = useAppStore((state) => cleanShopifyPrefix(state.customer.id));
  const unread = useQuery(notificationQueryService.getUnreadNotification({ user_id }));
  return { unreadNotification: unread.data?.data.data?.count };
}
