import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { analyticQueryService, type AnalyticsRequest } from './analyticQueryService';
import { metricOf, type MetricName } from './metrics';

/** One figure of some days. While it could not be read there is none: that is not 0. */
export function useFigure(name: MetricName, request: AnalyticsRequest) {
  const { report, read } = metricOf(name);
  const { data, isPending, isFetching } = useQuery(analyticQueryService.report(report, request));
  const figure = useMemo(() => data && read(data), [data, read]);
  return { figure, isPending, isFetching };
}
