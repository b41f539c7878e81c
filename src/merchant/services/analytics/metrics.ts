import { colors } from '@/theme/palette';
import { recordOf, textOf } from '@/utils/records';
import type { AnalyticsReport, ReportName } from './analyticQueryService';
import {
  joinLines,
  numberOf,
  pointsNamed,
  pointsOf,
  type ChartData,
  type Point,
} from './readChart';

export type Unit = 'money' | 'percent' | 'days' | 'minutes' | 'count';
type ChartForm = 'line' | 'stacks' | 'platforms' | 'steps' | 'ring';

export interface Figure {
  total: number;
  /** "up", "down" or "equal", against the days before. */
  compare: string;
  /** The size of that change in percent. */
  ratio: number;
  chart?: ChartData;
}
interface Metric {
  report: ReportName;
  unit?: Unit;
  /** Of the chart's numbers, where they count something else than the headline. */
  chartUnit?: Unit;
  form?: ChartForm;
  read: (report: AnalyticsReport) => Figure;
}

const VIOLET = '#826CFE';
const BLUE = '#4381FD';
const PINK = '#FA61BD';

const PLATFORMS = [
  { key: 'ios', name: 'iOS', color: VIOLET },
  { key: 'android', name: 'Android', color: BLUE },
];
const SOURCES = [
  { key: 'direct', name: 'zudovod_analytics:direct', color: VIOLET },
  { key: 'push', name: 'zudovod_analytics:push', color: BLUE },
  { key: 'deeplink', name: 'zudovod_analytics:deep_link', color: PINK },
];
const VISITORS = [
  { key: 'new', name: 'zudovod_analytics:new', color: VIOLET },
  { key: 'returning', name: 'zudovod_analytics:returning', color: BLUE },
];
const STEPS = [
  ['session_started', 'zudovod_analytics:session_started'],
  ['product_viewed', 'zudovod_analytics:product_viewed'],
  ['added_to_cart', 'zudovod_analytics:cart_added'],
  ['order_created', 'zudovod_analytics:order_placed'],
] as const;

type Kinds = typeof PLATFORMS;
type Change = (value: number) => number;
const asItIs: Change = (value) => value;

const changeOf = (report: AnalyticsReport, suffix = '') => ({
  compare: textOf(report[`compare${suffix}`]),
  ratio: numberOf(report[`ratio${suffix}`]),
});
const changed = (points: Point[], change: Change) =>
  points.map(({ key, value }) => ({ key, value: change(value) }));

const oneLine = (points: Point[]) => joinLines([{ name: '', color: colors.blue600, points }]);

/** A headline with one line below it. */
const total =
  (headline = 'total', change = asItIs) =>
  (report: AnalyticsReport): Figure => ({
    ...changeOf(report),
    total: change(numberOf(report[headline])),
    chart: oneLine(changed(pointsOf(report.data_chart), change)),
  });

/** A headline with a line for each of several kinds. */
const parted =
  (kinds: Kinds, headline = 'total', change = asItIs) =>
  (report: AnalyticsReport): Figure => ({
    ...changeOf(report),
    total: change(numberOf(report[headline])),
    chart: joinLines(
      kinds.map(({ key, ...kind }) => ({
        ...kind,
        points: changed(pointsNamed(key, report.data_chart), change),
      })),
    ),
  });

/** One number for each of several kinds, and what else is known of them. */
const single = (kinds: Kinds, read: (kind: unknown) => number[], report: AnalyticsReport) => {
  const payload = recordOf(report.data_chart);
  return {
    labels: [],
    series: kinds.map(({ key, ...kind }) => ({ ...kind, values: read(payload?.[key]) })),
  };
};

const revenue =
  (headline: string, suffix: string, field: string) =>
  (report: AnalyticsReport): Figure => ({
    ...changeOf(report, suffix),
    total: numberOf(report[headline]),
    chart: oneLine(pointsOf(report.data_chart, field)),
  });

/** The server counts seconds. The first day is not over before it is one. */
const inDays: Change = (seconds) => (seconds > 0 ? Math.max(1, seconds / 86_400) : 0);
const inMinutes: Change = (seconds) => seconds / 60;

/** Every figure that merchants read, under the name of its title among the texts "zudovod_analytics". */
export const metrics = {
  total_revenues: {
    report: 'overviewRevenue',
    unit: 'money',
    read: revenue('total_revenue', '_revenue', 'revenue'),
  },
  total_orders: {
    report: 'overviewRevenue',
    read: revenue('total_order', '_order', 'total_order'),
  },
  installs: { report: 'overviewReportAppInstall', read: parted(PLATFORMS, 'total_install') },
  active_users: { report: 'overViewDevicesActive', read: parted(PLATFORMS, 'total_install') },

  product_views: { report: 'productViews', read: total() },
  products_sold: { report: 'productSelling', read: total() },
  favorited_products: { report: 'productWishlist', read: total() },
  products_shared: { report: 'productShared', read: total() },

  average_order_value: {
    report: 'revenueAverageOrderValue',
    unit: 'money',
    form: 'platforms',
    read: (report) => ({
      ...changeOf(report),
      total: numberOf(report.total_aov),
      chart: single(PLATFORMS, (amount) => [numberOf(amount)], report),
    }),
  },
  abandoned_potential_sales: {
    report: 'revenueAbandonedCart',
    unit: 'money',
    read: parted(PLATFORMS),
  },
  time_to_first_order: {
    report: 'revenueTimeToFirstOrder',
    unit: 'days',
    read: total('average_all', inDays),
  },
  order_by_sources: {
    report: 'revenueOrderByTrafficSource',
    form: 'ring',
    read: (report) => ({
      ...changeOf(report),
      total: numberOf(report.total),
      chart: single(SOURCES, (orders) => [numberOf(orders)], report),
    }),
  },
  conversion_funnel: {
    report: 'revenueConversionFunnel',
    unit: 'percent',
    chartUnit: 'count',
    form: 'steps',
    read: (report) => ({
      ...changeOf(report),
      total: numberOf(report.conversion_rate),
      chart: oneLine(
        STEPS.map(([step, key]) => ({
          key,
          value: numberOf(recordOf(report.data_chart)?.[step]),
        })),
      ),
    }),
  },

  sessions_by_traffic_sources: {
    report: 'trafficSessionByTrafficSource',
    form: 'stacks',
    read: parted(SOURCES),
  },
  signed_up_users: { report: 'trafficSignedUpUsers', read: parted(PLATFORMS) },
  retention: {
    report: 'trafficRetention',
    unit: 'percent',
    chartUnit: 'count',
    read: (report) => {
      const [came, returned] = [numberOf(report.total_new), numberOf(report.total_returning)];
      return {
        ...parted(VISITORS)(report),
        total: came ? (returned * 100) / came : 0,
      };
    },
  },
  average_session_length: {
    report: 'trafficAverageEngagementTime',
    unit: 'minutes',
    read: parted(PLATFORMS, 'average_all', inMinutes),
  },
  average_session_number: {
    report: 'trafficAverageSessionNumber',
    form: 'platforms',
    read: (report) => ({
      ...changeOf(report),
      total: numberOf(report.average_all),
      chart: single(
        PLATFORMS,
        (platform) =>
          ['average', 'sessions', 'totalUsers'].map((field) =>
            numberOf(recordOf(platform)?.[field]),
          ),
        report,
      ),
    }),
  },
  sessions_by_devices: { report: 'trafficSessionByDevices', read: parted(PLATFORMS) },
  customer_lifetime_value: {
    report: 'trafficCustomerLifeTimeValue',
    unit: 'money',
    read: total('average_all'),
  },
  highest_active_hour: {
    report: 'trafficHighestActiveOrder',
    read: (report) => ({ ...changeOf(report), total: numberOf(report.total) }),
  },

  monthly_active_users: { report: 'monthlyActiveUsers', read: parted(PLATFORMS) },
  average_order_frequency: { report: 'monthlyAverageOrderFrequency', read: parted(PLATFORMS) },
  returning_customers: {
    report: 'monthlyReturningCustomers',
    unit: 'percent',
    read: total('percent'),
  },
} satisfies Record<string, Metric>;

export type MetricName = keyof typeof metrics;
export const metricOf = (name: MetricName): Metric => metrics[name];
