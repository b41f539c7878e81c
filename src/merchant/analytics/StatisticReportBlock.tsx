import { StyleSheet } from 'react-native';
import { Card } from '@/components/ui/Card';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import type { AnalyticsRequest } from '../services/analytics/analyticQueryService';
import { metricOf, type MetricName } from '../services/analytics/metrics';
import { useAnalytics } from '../services/analytics/useAnalytics';
import { useFigure } from '../services/analytics/useFigure';
import { StatisticChange } from './ChangeMarker';
import { FigureFailed } from './FigureFailed';
import { SkeletonStatisticReport } from './skeletons';

interface StatisticReportBlockProps {
  metric: MetricName;
  request: AnalyticsRequest;
}

/** One figure and how it changed. */
export function StatisticReportBlock({ metric, request }: StatisticReportBlockProps) {
  const { t } = useTranslation();
  const { formatAnalyticsValue } = useAnalytics();
  const { figure, isPending } = useFigure(metric, request);
  if (isPending) return <SkeletonStatisticReport />;

  const isKnown = Boolean(figure?.total && figure.compare);
  return (
    <Card containerStyle={styles.card}>
      <Typography color={colors.gray900}>{t(`zudovod_analytics:${metric}`)}</Typography>
      {figure ? (
        <HStack gap={8}>
          <Typography fontSize={20} fontWeight={600} color={colors.gray1000}>
            {isKnown ? formatAnalyticsValue(figure.total, metricOf(metric).unit) : '-'}
          </Typography>
          {isKnown && <StatisticChange {...figure} />}
        </HStack>
      ) : (
        <FigureFailed />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 4 } });
