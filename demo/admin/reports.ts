import { hosts } from '../hosts';
import { ok, to, type Route } from '../http';
import { daysBetween, sources, today, type Counted, type Platform } from './figures';
import { changed, daysBefore, money, periodOf, share, type Period } from './period';

const round = (value: number) => Math.round(value * 100) / 100;

const counted = (name: Counted) => (period: Period) => ({
  total: period.total(name),
  ...period.change((total) => total(name)),
  data_chart: period.line(name),
});
const perPlatform =
  (name: Counted, headline = 'total') =>
  (period: Period) => ({
    [headline]: period.total(name),
    ...period.change((total) => total(name)),
    data_chart: { ios: period.line(name, 'ios'), android: period.line(name, 'android') },
  });
/** A mean, with its means of each day. */
const mean = (part: Counted, whole: Counted, period: Period, on?: Platform) => ({
  average_all: round(share(period.total(part), period.total(whole))),
  ...period.change((total) => share(total(part), total(whole))),
  data_chart: period.days.map((key) => {
    const day = periodOf([key]);
    return { key, value: round(share(day.total(part, on), day.total(whole, on))) };
  }),
});

/** Months, or quarters, from that of the first day to that of the last one. */
const monthly =
  (headline: string, read: (period: Period, on?: Platform) => number, isParted = true) =>
  ({ days: [first = today(), ...others] }: Period, type: string | null) => {
    const last = new Date(others.at(-1) ?? first);
    const end = new Date(Date.UTC(last.getUTCFullYear(), last.getUTCMonth() + 1, 0)).toISOString();
    const days = daysBetween(`${first.slice(0, 7)}-01`, end < today() ? end : today());
    const groups: Record<string, string[]> = {};
    for (const day of days) {
      const month = new Date(day).toLocaleString('en', { month: 'short', timeZone: 'UTC' });
      const name = type === 'quarter' ? `Q${Math.ceil(Number(day.slice(5, 7)) / 3)}` : month;
      (groups[name] ??= []).push(day);
    }
    const line = (on?: Platform) =>
      Object.entries(groups).map(([key, each]) => ({
        key,
        value: round(read(periodOf(each), on)),
      }));
    // the last month is seldom over: it is held against as many days
    const latest = Object.values(groups).at(-1) ?? [];
    const [now = 0, then = 0] = [latest, daysBefore(latest)].map((each) => read(periodOf(each)));
    return {
      [headline]: round(read(periodOf(days))),
      ...changed(now, then),
      data_chart: isParted ? { ios: line('ios'), android: line('android') } : line(),
    };
  };

/** Every report of a merchant's app, by its address. */
const reports: Record<string, (period: Period, type: string | null) => object> = {
  'app-install': perPlatform('installs', 'total_install'),
  'devices-active': perPlatform('users', 'total_install'),
  revenue: (period) => {
    const revenue = period.change((total) => total('revenue'));
    const orders = period.change((total) => total('orders'));
    return {
      total_revenue: period.total('revenue'),
      compare_revenue: revenue.compare,
      ratio_revenue: revenue.ratio,
      total_order: period.total('orders'),
      compare_order: orders.compare,
      ratio_order: orders.ratio,
      data_chart: period.days.map((key) => {
        const day = periodOf([key]);
        return { key, revenue: day.total('revenue'), total_order: day.total('orders') };
      }),
    };
  },
  'products/total-view': counted('viewed'),
  'products/total-selling': counted('sold'),
  'products/total-wishlist': counted('liked'),
  'products/total-share': counted('shared'),
  'orders/aov': (period) => {
    const worth = (on?: Platform) =>
      money(share(period.total('revenue', on), period.total('orders', on)));
    return {
      total_aov: worth(),
      ...period.change((total) => share(total('revenue'), total('orders'))),
      data_chart: { ios: worth('ios'), android: worth('android') },
    };
  },
  'orders/abandoned-revenue': perPlatform('abandoned'),
  'first-purchase': (period) => mean('waited', 'orders', period),
  'orders/sources': (period) => ({
    total: period.total('orders'),
    ...period.change((total) => total('orders')),
    data_chart: Object.fromEntries(
      sources.map((source) => [source, period.sum(({ ordersBy }) => ordersBy[source])]),
    ),
  }),
  'lifecycle-of-order': (period) => ({
    conversion_rate: round(100 * share(period.total('orders'), period.total('sessions'))),
    ...period.change((total) => share(total('orders'), total('sessions'))),
    data_chart: {
      session_started: period.total('sessions'),
      product_viewed: period.total('viewed'),
      added_to_cart: period.total('added'),
      order_created: period.total('orders'),
    },
  }),
  'sessions-by-traffic-sources': (period) => ({
    total: period.total('sessions'),
    ...period.change((total) => total('sessions')),
    data_chart: Object.fromEntries(
      sources.map((source) => [
        source,
        period.days.map((key) => ({
          key,
          value: periodOf([key]).sum(({ sessionsBy }) => sessionsBy[source]),
        })),
      ]),
    ),
  }),
  'users/total-signed-up': perPlatform('signedUp'),
  retention: (period) => ({
    total_new: period.total('installs'),
    total_returning: period.total('cameBack'),
    ...period.change((total) => share(total('cameBack'), total('installs'))),
    data_chart: [
      { name: 'new', data: period.line('installs') },
      { name: 'returning', data: period.line('cameBack') },
    ],
  }),
  'average-session-length': (period) => ({
    ...mean('seconds', 'sessions', period),
    data_chart: [
      { name: 'IOS', data: mean('seconds', 'sessions', period, 'ios').data_chart },
      { name: 'Android', data: mean('seconds', 'sessions', period, 'android').data_chart },
    ],
  }),
  'average-sessions-by-device': (period) => {
    const of = (on?: Platform) => {
      const [sessions, totalUsers] = [period.total('sessions', on), period.total('users', on)];
      return { average: round(share(sessions, totalUsers)), sessions, totalUsers };
    };
    return {
      average_all: of().average,
      compare_average_all: 0,
      ...period.change((total) => round(share(total('sessions'), total('users')))),
      data_chart: { ios: of('ios'), android: of('android') },
    };
  },
  'sessions-by-device': perPlatform('sessions'),
  'customers/clv': (period) => {
    const { average_all, data_chart, ...change } = mean('revenue', 'signedUp', period);
    return {
      ...change,
      average_all: money(average_all),
      data_chart: data_chart.map(({ key, value }) => ({ key, value: money(value) })),
    };
  },
  'app-activity-session': (period) => ({
    total: period.total('sessions') ? 20 : 0,
    compare: 'equal',
    ratio: 0,
    data_chart: [{ dayOfWeek: 'Sunday' }],
  }),
  'customers/total-active': monthly('total', (period, on) => period.total('users', on)),
  'orders/aof': monthly('total', (period, on) =>
    share(period.total('orders', on), period.total('buyers', on)),
  ),
  'customers/repurchase-rates': monthly(
    'percent',
    (period) => 100 * (1 - share(period.total('buyers'), period.total('orders'))),
    false,
  ),
};

const base = `${hosts.api}/api/mobile/admin`;

export const reportRoutes: Route[] = Object.entries(reports).map(([path, report]) =>
  to(`GET ${base}/report/${path}`, ({ url }) => {
    const [start = '', end = ''] = ['start_date', 'end_date'].map(
      (name) => url.searchParams.get(name) ?? '',
    );
    // of a year that is not over there is only so much to tell
    const days = daysBetween(start, end < today() ? end : today());
    return ok(report(periodOf(days), url.searchParams.get('time_type')));
  }),
);
