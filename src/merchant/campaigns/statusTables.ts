import type { BadgeProps } from '@/components/ui/Badge';
import type { AdminNotification } from '../services/campaigns/types';

interface Status {
  /** The key of its label. */
  content: string;
  variant: BadgeProps['variant'];
}

const onItsWay: Status = { content: 'zudovod_notif:in_progress', variant: 'info' };

const STATUS_NOTIFICATION_MANUAL = new Map<string, Status>([
  ['done', { content: 'zudovod_notif:done', variant: 'success' }],
  ['draft', onItsWay],
  ['in_progress', onItsWay],
  ['scheduled', { content: 'zudovod_notif:Scheduled', variant: 'primary' }],
]);

const STATUS_NOTIFICATION_AUTO = new Map<string, Status>([
  ['draft', { content: 'zudovod_notif:stopped', variant: 'info' }],
  ['in_progress', { content: 'zudovod_notif:running', variant: 'success' }],
]);

/** How a campaign's status shows; nothing for one that the app doesn't know. */
export const statusOf = ({ type, status }: Pick<AdminNotification, 'type' | 'status'>) =>
  (type === 'auto' ? STATUS_NOTIFICATION_AUTO : STATUS_NOTIFICATION_MANUAL).get(status ?? '');
