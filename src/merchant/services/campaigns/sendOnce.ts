import { queryOptions } from '@tanstack/react-query';
import { queryClient } from '@/services/clients/queryClient';
import {
  createNotificationAPI,
  getAdminNotificationListAPI,
  isRefusal,
} from './adminNotificationApi';
import type { AdminNotification, Attempt, NotificationSendPayload } from './types';
import { useAdminNotificationStore } from './useAdminNotificationStore';

const SAME_TITLE = ['notificationAdmin', 'sameTitle'];

/** The newest campaigns that the search finds under the same title. */
export const sameTitle = ({ title, type }: NotificationSendPayload) => {
  const kind = type === 'auto' ? 'auto' : 'manual';
  return queryOptions({
    queryKey: [...SAME_TITLE, kind, title],
    queryFn: () =>
      getAdminNotificationListAPI({
        title: title ?? '',
        type: kind,
        order_by: 'created_at',
        order_type: 'desc',
      }),
  });
};

const hasWordsOf =
  ({ title, message }: NotificationSendPayload) =>
  (other: AdminNotification) =>
    other.title?.trim() === title?.trim() && other.message?.trim() === message?.trim();

async function findArrived({ payload, known }: Attempt) {
  const { data } = await queryClient.fetchQuery({ ...sameTitle(payload), staleTime: 0 });
  return data.data.data.find((each) => hasWordsOf(payload)(each) && !known.includes(each.id));
}

const remember = (unanswered?: Attempt) => useAdminNotificationStore.setState({ unanswered });

/** The next wish may have the same words: by then this campaign is a known one. */
function settle(campaign: AdminNotification, isAsWritten = true) {
  remember();
  queryClient.removeQueries({ queryKey: SAME_TITLE });
  return { campaign, isAsWritten };
}

/**
 * Creates a campaign, and never a second one for the same wish: after a try without an answer it first looks
 * in the list whether that one arrived.
 */
export async function sendOnce(payload: NotificationSendPayload) {
  const { unanswered } = useAdminNotificationStore.getState();
  const earlier = unanswered && (await findArrived(unanswered));
  if (earlier) return settle(earlier, hasWordsOf(payload)(earlier));

  const { data } = await queryClient.fetchQuery(sameTitle(payload));
  const known = data.data.data.filter(hasWordsOf(payload)).map(({ id }) => id);
  const attempt = { payload, known };
  try {
    return settle(await createNotificationAPI(payload));
  } catch (error) {
    remember(isRefusal(error) ? undefined : attempt);
    const arrived = isRefusal(error)
      ? undefined
      : await findArrived(attempt).catch(() => undefined);
    if (!arrived) throw error;
    return settle(arrived);
  }
}
