import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import type { AnalyticsRequest } from '../services/analytics/analyticQueryService';
import { metricOf, type Figure, type MetricName } from '../services/analytics/metrics';
import { useAnalytics } from '../services/analytics/useAnalytics';
import { useFigure } from '../services/analytics/useFigure';
import { ChartChange } from './ChangeMarker';
import { ChartBody } from './charts/ChartBody';
import { FigureFailed } from './FigureFailed';
import { SkeletonChart } from './skeletons';

interface AnalyticChartProps {
  metric: MetricName;
  request: AnalyticsRequest;
  /** The name of its text, where that is not the metric's own. */
  title?: string;
}

const hasFigures = ({ total, chart }: Figure) =>
  chart ? chart.series.some(({ values }) => values.some(Boolean)) : total !== 0;

/** A card with one figure, how it changed, and its chart. */
export function AnalyticChart({ metric, request, title = metric }: AnalyticChartProps) {
  const { t } = useTranslation();
  const { formatAnalyticsValue } = useAnalytics();
  const { figure, isPending, isFetching } = useFigure(metric, request);
  if (isPending || isFetching)
    return (
      <Card>
        <SkeletonChart />
      </Card>
    );

  const { unit, form } = metricOf(metric);
  const name = t(`zudovod_analytics:${title}`);
  const headline = figure && (
    <HStack gap={8} style={form === 'ring' && styles.inside}>
      <Typography fontSize={20} fontWeight={600} color={colors.gray1000}>
        {formatAnalyticsValue(figure.total, unit)}
      </Typography>
      <ChartChange {...figure} />
    </HStack>
  );
  return (
    <Card containerStyle={styles.card}>
      <View style={styles.header}>
        <Typography role="heading" fontWeight={600} color={colors.gray900}>
          {name}
        </Typography>
        {figure && hasFigures(figure) && form !== 'ring' ? headline : null}
      </View>
      {!figure && <FigureFailed />}
      {figure && !hasFigures(figure) && (
        <View style={styles.empty}>
          <Typography color={colors.gray800}>{t('zudovod:empty_no_data')}</Typography>
        </View>
      )}
      {figure?.chart && hasFigures(figure) && (
        <ChartBody metric={metric} title={name} chart={figure.chart} headline={headline} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  header: { gap: 4 },
  inside: { flexDirection: 'column' },
  empty: { height: 164, alignItems: 'center', justifyContent: 'center' },
});
