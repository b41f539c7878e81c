import type { TimePreset } from '@/components/ui/TimeFilter';
import type { MetricName } from '../services/analytics/metrics';
import { AnalyticChart } from './AnalyticChart';
import { AnalyticsFrame } from './AnalyticsFrame';

/** A page with a chart for each of some figures. */
const screenOf = (metrics: MetricName[], periods?: () => TimePreset[]) =>
  function AnalyticDetailScreen() {
    return (
      <AnalyticsFrame periods={periods?.()}>
        {(request) =>
          metrics.map((metric) => <AnalyticChart key={metric} metric={metric} request={request} />)
        }
      </AnalyticsFrame>
    );
  };

export const OverviewAnalyticScreen = screenOf([
  'total_revenues',
  'total_orders',
  'installs',
  'active_users',
]);

export const ProductAnalyticScreen = screenOf([
  'product_views',
  'products_sold',
  'favorited_products',
  'products_shared',
]);

export const SaleAnalyticScreen = screenOf([
  'average_order_value',
  'abandoned_potential_sales',
  'time_to_first_order',
  'order_by_sources',
  'conversion_funnel',
]);

export const TrafficAnalyticScreen = screenOf([
  'sessions_by_traffic_sources',
  'signed_up_users',
  'retention',
  'average_session_length',
  'average_session_number',
  'sessions_by_devices',
  'customer_lifetime_value',
  'highest_active_hour',
]);

/** This year, whose reports are asked for by the first days of its months. */
const thisYear = (): TimePreset[] => {
  const year = new Date().getFullYear();
  const value = { startDate: `${year}-01-01`, endDate: `${year}-12-01` };
  return [
    { id: 'month', name: 'zudovod_analytics:monthly', value: { ...value, time_type: 'month' } },
    {
      id: 'quarter',
      name: 'zudovod_analytics:quarterly',
      value: { ...value, time_type: 'quarter' },
    },
  ];
};

export const MonthlyAnalyticScreen = screenOf(
  ['monthly_active_users', 'average_order_frequency', 'returning_customers'],
  thisYear,
);
