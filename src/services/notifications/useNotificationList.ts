import { onlineManager, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useAppStore } from '@/stores/appStore';
import { usePaging } from '@/utils/usePaging';
import { withoutDoubles } from '@/utils/withoutDoubles';
import { notificationQueryService } from './notificationQueryService';
import { refreshNotifications, registerNotification } from './pushNotifications';
import { useReader } from './reader';

/** The shop's messages to this device and shopper, the newest first, as many pages as were asked for. */
export function useNotificationList() {
  const reader = useReader();
  const list = useInfiniteQuery(notificationQueryService.getNotificationList(reader));
  const unread = useQuery(notificationQueryService.getUnreadNotification(reader));
  const { data } = list;
  const notifications = useMemo(
    () => withoutDoubles(data?.pages.flatMap((page) => page.data.data.data) ?? []),
    [data],
  );
  const paging = usePaging(list, notifications.length);
  // A phone without Google's services has no address for messages, and so gets none: that is no fault of the line.
  const hasAddress = useAppStore(({ deviceToken }) => deviceToken !== '');
  const retry = hasAddress || !onlineManager.isOnline() ? paging.retry : undefined;
  return {
    notifications,
    isLoading: list.isLoading,
    refresh: async () => {
      if (!hasAddress) await registerNotification();
      await refreshNotifications();
    },
    paging: {
      ...paging,
      /** The server answers only devices that it can write to; this one may not have told it yet. */
      retry:
        retry &&
        (async () => {
          await registerNotification();
          void unread.refetch();
          retry();
        }),
    },
  };
}
