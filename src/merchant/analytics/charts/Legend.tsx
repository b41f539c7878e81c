import { StyleSheet } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import type { Series } from '../../services/analytics/readChart';
import { dashOf } from './AnalyticLineChart';

interface LegendProps {
  series: Series[];
  /** Lines have a thin sign, dashed like themselves. */
  isOfLines?: boolean;
  /** What stands behind a name. */
  numberOf?: (series: Series) => string;
}

/** Which colour is what. */
export function Legend({ series, isOfLines = false, numberOf }: LegendProps) {
  const { t } = useTranslation();
  return (
    <HStack gap={8} style={styles.row}>
      {series.map((each, index) => (
        <HStack key={each.name} gap={6} style={styles.chip}>
          <Svg width={isOfLines ? 18 : 12} height={12}>
            <Line
              x2={18}
              y1={6}
              y2={6}
              stroke={each.color}
              strokeWidth={isOfLines ? 2 : 12}
              strokeDasharray={isOfLines ? dashOf(index) : undefined}
            />
          </Svg>
          <Typography fontSize={12} color={colors.gray900}>
            {t(each.name)}
          </Typography>
          {numberOf && (
            <Typography fontSize={12} fontWeight={600} color={colors.gray1000}>
              {numberOf(each)}
            </Typography>
          )}
        </HStack>
      ))}
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', justifyContent: 'center' },
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.gray200,
  },
});
