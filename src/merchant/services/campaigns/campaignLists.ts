import { hashKey, type InfiniteData } from '@tanstack/react-query';
import type { AxiosResponse } from 'axios';
import type { MobileApiResponse } from '@/services/clients/answer';
import { queryClient } from '@/services/clients/queryClient';
import { adminNotificationQueryKeys } from './adminNotificationQueryService';
import type { AdminNotification, CampaignPage } from './types';
import { useAdminNotificationStore } from './useAdminNotificationStore';

type Pages = InfiniteData<AxiosResponse<MobileApiResponse<CampaignPage>>>;

/** Asks for the lists on show again now, and for all others when they next show. */
export function refreshCampaigns(but?: string) {
  const isMeant = { predicate: ({ queryHash }: { queryHash: string }) => queryHash !== but };
  const queryKey = adminNotificationQueryKeys.base();
  queryClient.removeQueries({ queryKey, type: 'inactive', ...isMeant });
  void queryClient.invalidateQueries({ queryKey, ...isMeant });
}

/** Lays what the server said of a campaign over its entry in the manager's list, or takes the entry out. */
export function updateNotificationData(
  record: Pick<AdminNotification, 'id'> & Partial<AdminNotification>,
  mode?: 'delete',
) {
  const shown = adminNotificationQueryKeys.list(useAdminNotificationStore.getState().params);
  // a page under way would bring the old entry back
  const isFetching = queryClient.isFetching({ queryKey: shown, exact: true }) > 0;
  const change = (list: AdminNotification[]) =>
    mode === 'delete'
      ? list.filter(({ id }) => id !== record.id)
      : list.map((each) => (each.id === record.id ? { ...each, ...record } : each));
  queryClient.setQueryData<Pages>(
    shown,
    (data) =>
      data && {
        ...data,
        pages: data.pages.map((page) => {
          const { data: body } = page;
          return {
            ...page,
            data: { ...body, data: { ...body.data, data: change(body.data.data) } },
          };
        }),
      },
  );
  refreshCampaigns(isFetching ? undefined : hashKey(shown));
}
