import type { ReactNode } from 'react';
import { metricOf, type MetricName } from '../../services/analytics/metrics';
import type { ChartData } from '../../services/analytics/readChart';
import { useAnalytics } from '../../services/analytics/useAnalytics';
import { AnalyticConversionFunnelChart } from './AnalyticConversionFunnelChart';
import { AnalyticLineChart } from './AnalyticLineChart';
import { AnalyticOrderByTrafficSourceChart } from './AnalyticOrderByTrafficSourceChart';
import { AnalyticBarChart } from './AnalyticBarChart';
import { AnalyticStackedChart } from './AnalyticStackedChart';
import { pointText } from './axis';
import { Legend } from './Legend';
import { NumbersTable } from './NumbersTable';

interface ChartBodyProps {
  metric: MetricName;
  title: string;
  chart: ChartData;
  /** A ring has it inside. */
  headline: ReactNode;
}

/** The chart that suits a figure, and its numbers in words. */
export function ChartBody({ metric, title, chart, headline }: ChartBodyProps) {
  const { formatAnalyticsValue } = useAnalytics();
  const { form = 'line', unit, chartUnit = unit } = metricOf(metric);
  const write = (value: number) => formatAnalyticsValue(value, chartUnit);
  switch (form) {
    case 'platforms':
      return <AnalyticBarChart {...chart} write={write} />;
    case 'steps':
      return <AnalyticConversionFunnelChart {...chart} write={write} />;
    case 'ring':
      return (
        <>
          <AnalyticOrderByTrafficSourceChart {...chart}>
            {headline}
          </AnalyticOrderByTrafficSourceChart>
          <Legend series={chart.series} numberOf={({ values }) => write(values[0] ?? 0)} />
        </>
      );
    default: {
      const [label, ...others] = chart.labels;
      if (label && !others.length) {
        // a single day makes no line
        const bars = chart.series.map((each) => ({ ...each, name: each.name || pointText(label) }));
        return <AnalyticBarChart labels={[]} series={bars} write={write} />;
      }
      const Drawing = form === 'stacks' ? AnalyticStackedChart : AnalyticLineChart;
      return (
        <>
          <Drawing {...chart} />
          {chart.series.length > 1 && <Legend series={chart.series} isOfLines={form === 'line'} />}
          <NumbersTable {...chart} title={title} write={write} />
        </>
      );
    }
  }
}
