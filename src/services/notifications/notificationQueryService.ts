import { mutationOptions, queryOptions } from '@tanstack/react-query';
import { isPublishedBuild } from '@/config/config';
import { read } from '@/services/clients/answer';
import { mobileApiClient, platformName } from '@/services/clients/mobileApiClient';
import { useAppStore } from '@/stores/appStore';

interface Reader {
  /** The bare customer id; empty for a guest. */
  user_id: string;
}

export const notificationQueryKeys = {
  base: () => ['notification'] as const,
  /** The lists of all readers. */
  lists: () => ['notification', 'getNotificationList'] as const,
  getUnreadNotification: (reader: Reader) =>
    ['notification', 'getUnreadNotification', reader] as const,
  updateUserIdNotification: () => ['notification', 'updateUserIdNotification'] as const,
  customerSignupNotification: () => ['notification', 'customerSignupNotification'] as const,
};

export const getUnreadNotificationAPI = (reader: Reader) =>
  mobileApiClient.get<{ count: number }>('v1/notifications/count-unread', { params: reader });

/** Tells the server which device to write to. */
export const registerNotificationAPI = () =>
  mobileApiClient.post('v1/notifications/request-device-token', undefined, {
    params: { is_preview: !isPublishedBuild(), type: platformName },
  });

export const markAsReadNotificationAPI = ({
  id,
  ...params
}: {
  id: string;
  action_time?: string;
}) =>
  mobileApiClient.put(`v1/notifications/${encodeURIComponent(id)}/update-read`, undefined, {
    params: { id, ...params },
  });

/** Tells whose messages this device receives. */
export const updateUserIdAPI = ({ user_id }: Reader) =>
  mobileApiClient.post('v1/notifications/update-user-id', {
    user_id,
    device_token: useAppStore.getState().deviceToken,
    type: platformName,
  });

/** Tells the merchant's campaigns of a new customer. */
export const customerSignupAPI = ({ user_id }: Reader) =>
  mobileApiClient.post('v1/notifications/customer-sign-up', undefined, {
    params: { user_id, channel: platformName },
  });

export const notificationQueryService = {
  getUnreadNotification: (reader: Reader) =>
    queryOptions({
      queryKey: notificationQueryKeys.getUnreadNotification(reader),
      queryFn: () => read(getUnreadNotificationAPI(reader)),
    }),
  updateUserIdNotification: () =>
    mutationOptions({
      mutationKey: notificationQueryKeys.updateUserIdNotification(),
      mutationFn: updateUserIdAPI,
    }),
  customerSignupNotification: () =>
    mutationOptions({
      mutationKey: notificationQueryKeys.customerSignupNotification(),
      mutationFn: customerSignupAPI,
    }),
};
