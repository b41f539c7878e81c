import { queryClient } from '@/services/clients/queryClient';
import { notificationQueryService } from './notificationQueryService';
import { getReader } from './reader';

/** Counts a message that has come or been read, without asking the server. */
export function setCountUnread(kind: 'increase' | 'decrease') {
  const { queryKey } = notificationQueryService.getUnreadNotification(getReader());
  queryClient.setQueryData(queryKey, (answer) => {
    const count = answer?.data.data?.count;
    if (!answer || typeof count !== 'number') return answer;
    const data = { count: Math.max(0, count + (kind === 'increase' ? 1 : -1)) };
    return { ...answer, data: { ...answer.data, data } };
  });
}
