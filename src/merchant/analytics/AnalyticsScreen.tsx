import { useEffect, useEffectEvent } from 'react';
import { navigateNow } from '@/routing/navigate';
import { useParams } from '@/routing/useParams';
import { AnalyticBlock, type AnalyticBlockProps } from './AnalyticItem';
import { AnalyticsFrame } from './AnalyticsFrame';
import { WhenPublished } from './WhenPublished';

const blocks: Omit<AnalyticBlockProps, 'request'>[] = [
  {
    title: 'overview',
    screen: 'OverviewAnalyticScreen',
    chart: 'total_revenues',
    statistics: ['total_orders', 'installs', 'active_users'],
  },
  {
    title: 'engagement',
    screen: 'ProductAnalyticScreen',
    chart: 'product_views',
    statistics: ['products_sold', 'favorited_products', 'products_shared'],
  },
  {
    title: 'sales',
    screen: 'SaleAnalyticScreen',
    chart: 'average_order_value',
    statistics: [
      'abandoned_potential_sales',
      'time_to_first_order',
      'order_by_sources',
      'conversion_funnel',
    ],
  },
  {
    title: 'traffic',
    screen: 'TrafficAnalyticScreen',
    chart: 'sessions_by_traffic_sources',
    statistics: [
      'signed_up_users',
      'retention',
      'average_session_length',
      'average_session_number',
      'sessions_by_devices',
      'customer_lifetime_value',
      'highest_active_hour',
    ],
  },
  {
    title: 'monthly_trends',
    screen: 'MonthlyAnalyticScreen',
    chart: 'monthly_active_users',
    chartTitle: 'monthly_trends',
    statistics: ['average_order_frequency', 'returning_customers'],
  },
];

/** Whoever opens the page for one figure is led on to the screen that tells of it. */
const screensOf: Partial<Record<AnalyticBlockProps['screen'], string[]>> = {
  ProductAnalyticScreen: [
    'product_views',
    'product_sold',
    'product_favorites',
    'product_shared',
    'product_top_viewed',
    'product_top_sold',
    'product_top_conversion',
    'product_top_favorite',
    'product_top_shared',
  ],
  SaleAnalyticScreen: [
    'abandoned_revenue',
    'average_order_value',
    'first_purchase',
    'order_sources',
    'order_lifecycle',
  ],
  TrafficAnalyticScreen: [
    'signed_up_users',
    'retention',
    'average_engagement_time',
    'sessions_by_traffic_sources',
    'average_session_number',
    'sessions_by_devices',
    'customer_lifetime_value',
    'highest_active_hour',
  ],
  MonthlyAnalyticScreen: ['monthly_active_users', 'average_order_frequency', 'repurchase_rates'],
};

/** All figures of the shop's app. */
export function AnalyticsScreen() {
  const { type } = useParams('AnalyticsScreen');
  const leadOn = useEffectEvent(() => {
    const screens = Object.entries(screensOf) as [AnalyticBlockProps['screen'], string[]][];
    const found = type && screens.find(([, types]) => types.includes(type));
    if (found) navigateNow(found[0]);
  });
  useEffect(() => leadOn(), []);

  return (
    <AnalyticsFrame>
      {(request) => (
        <WhenPublished>
          {blocks.map((block) => (
            <AnalyticBlock key={block.title} {...block} request={request} />
          ))}
        </WhenPublished>
      )}
    </AnalyticsFrame>
  );
}
