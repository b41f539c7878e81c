import { useQuery } from '@tanstack/react-query';
import { notificationQueryService } from './notificationQueryService';
import { useReader } from './reader';

/** How many messages the shopper has not read; nothing while the count isn't known. */
export function useNotification() {
  const unread = useQuery(notificationQueryService.getUnreadNotification(useReader()));
  return { unreadNotification: unread.data?.data.data?.count };
}
