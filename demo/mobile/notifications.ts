import { hosts } from '../hosts';
import { ok, to, type Route } from '../http';
import { kept } from '../state';
import { seedNotifications } from '../data/notifications';
import { shown } from './design';

const base = `${hosts.api}/api/mobile/v1/notifications`;
const pageSize = 20;

const notifications = () => kept('notifications', seedNotifications);

export const notificationRoutes: Route[] = [
  to(`GET ${base}`, (call) => {
    const from = Number(call.url.searchParams.get('cursor') ?? 0);
    const data = notifications().slice(from, from + pageSize);
    const next = from + data.length;
    return ok({
      data: shown(data, call),
      next_page: next < notifications().length ? String(next) : '',
    });
  }),
  to(`GET ${base}/count-unread`, () =>
    ok({ count: notifications().filter((each) => !each.is_read).length }),
  ),
  to(`PUT ${base}/:id/update-read`, ({ params }) => {
    for (const each of notifications()) if (String(each.id) === params.id) each.is_read = 1;
    return ok();
  }),
  to(`PUT ${base}/update-all-read`, () => {
    for (const each of notifications()) each.is_read = 1;
    return ok();
  }),
  ...['request-device-token', 'customer-sign-up', 'update-user-id'].map((path) =>
    to(`POST ${base}/${path}`, () => ok()),
  ),
];
