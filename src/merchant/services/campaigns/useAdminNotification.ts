import { useInfiniteQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { usePaging } from '@/utils/usePaging';
import { adminNotificationQueryService } from './adminNotificationQueryService';
import type { AdminNotificationListParams } from './types';

/**
 * The shop's campaigns under these parameters, as many pages as were asked for. The manager's are those of the
 * store; `UNFILTERED` tells whether the merchant has written any.
 */
export function useAdminNotification(params: AdminNotificationListParams) {
  const list = useInfiniteQuery(adminNotificationQueryService.list(params));
  const { data } = list;
  const notificationList = useMemo(
    () => data?.pages.flatMap((page) => page.data.data.data),
    [data],
  );
  return {
    /** Nothing until the first page is there. */
    notificationList,
    isLoading: list.isLoading,
    /** For who comes back to them: campaigns go out by themselves. */
    readAnew: () => list.refetch({ cancelRefetch: false }),
    paging: usePaging(list, notificationList?.length ?? 0),
  };
}
