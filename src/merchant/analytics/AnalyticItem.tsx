import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { colors } from '@/theme/palette';
import { viewMoreIcon } from '../icons';
import type { AnalyticsRequest } from '../services/analytics/analyticQueryService';
import type { MetricName } from '../services/analytics/metrics';
import { useFigure } from '../services/analytics/useFigure';
import { AnalyticChart } from './AnalyticChart';
import { SkeletonAnalytics } from './skeletons';
import { StatisticReportBlock } from './StatisticReportBlock';

interface AnalyticItemProps {
  request: AnalyticsRequest;
  chart: MetricName;
  chartTitle?: string;
  /** What follows below the chart. */
  statistics: MetricName[];
}

/** A chart with further figures of its kind. */
export function AnalyticItem({ request, chart, chartTitle, statistics }: AnalyticItemProps) {
  const { isPending, isFetching } = useFigure(chart, request);
  if (isPending || isFetching) return <SkeletonAnalytics />;
  return (
    <View style={styles.column}>
      <AnalyticChart metric={chart} title={chartTitle} request={request} />
      {statistics.map((metric) => (
        <StatisticReportBlock key={metric} metric={metric} request={request} />
      ))}
    </View>
  );
}

export interface AnalyticBlockProps extends AnalyticItemProps {
  /** The name of its text. */
  title: string;
  screen:
    | 'OverviewAnalyticScreen'
    | 'ProductAnalyticScreen'
    | 'SaleAnalyticScreen'
    | 'TrafficAnalyticScreen'
    | 'MonthlyAnalyticScreen';
}

/** The same in a frame of its own, with the way to the screen that tells more. */
export function AnalyticBlock({ title, screen, ...item }: AnalyticBlockProps) {
  const { t } = useTranslation();
  const name = t(`zudovod_analytics:${title}`);
  const more = t('zudovod_analytics:button_view_more');
  return (
    <View style={styles.frame}>
      <HStack gap={8}>
        <Typography
          role="heading"
          fontSize={16}
          fontWeight={600}
          color={colors.gray1000}
          style={styles.title}
        >
          {name}
        </Typography>
        <Button
          variant="plain"
          title={more}
          aria-label={`${more}: ${name}`}
          textColor={colors.blue700}
          iconRight={<SvgText xml={viewMoreIcon} width={12} height={12} />}
          onPress={() => navigate(screen)}
        />
      </HStack>
      <AnalyticItem {...item} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  frame: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray300,
  },
  title: { flex: 1 },
});
