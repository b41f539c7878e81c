import { useInfiniteQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { notificationQueryService } from './notificationQueryService';
import { refreshNotifications, registerNotification } from './pushNotifications';
import { useReader } from './reader';

/** The shop's messages to this device and shopper, the newest first, as many pages as were asked for. */
export function useNotificationList() {
  const list = useInfiniteQuery(notificationQueryService.getNotificationList(useReader()));
  const { data, hasNextPage, isFetching, isFetchNextPageError } = list;
  const fetchMore = () => {
    if (hasNextPage && !isFetching) void list.fetchNextPage();
  };
  return {
    notifications: useMemo(() => data?.pages.flatMap((page) => page.data.data.data) ?? [], [data]),
    isLoading: list.isLoading,
    isFetchingNextPage: list.isFetchingNextPage,
    hasFailed: list.isError,
    fetchMore,
    refresh: refreshNotifications,
    /** The server answers only devices that it can write to; this one may not have told it yet. */
    retry: async () => {
      await registerNotification();
      if (isFetchNextPageError) fetchMore();
      else await list.refetch();
    },
  };
}
