import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { statisticDecreaseIcon, statisticIncreaseIcon } from '../icons';
import type { Figure } from '../services/analytics/metrics';

type Change = Pick<Figure, 'compare' | 'ratio'>;

const useWords = ({ compare, ratio }: Change) => {
  const { t } = useTranslation();
  if (compare === 'up') return t('zudovod_analytics:change_up', { ratio });
  if (compare === 'down') return t('zudovod_analytics:change_down', { ratio });
  return `${ratio} %`;
};

/** How the figure above a chart changed against the days before. */
export function ChartChange({ compare, ratio }: Change) {
  const words = useWords({ compare, ratio });
  if (compare === 'equal' || !ratio) return null;
  const color = { up: colors.green800, down: colors.red700 }[compare] ?? colors.gray800;
  const rotate = compare === 'up' ? '-45deg' : '45deg';
  return (
    <HStack accessible role="img" aria-label={words} gap={0}>
      <Icon name="arrow-right" size={10} color={color} style={{ transform: [{ rotate }] }} />
      <Typography fontSize={12} color={color}>
        {` ${ratio} %`}
      </Typography>
    </HStack>
  );
}

/** The same beside a figure without a chart. */
export function StatisticChange({ compare, ratio }: Change) {
  const words = useWords({ compare, ratio });
  if (!ratio) return null;
  const color = { up: colors.green800, down: colors.red700 }[compare] ?? colors.gray900;
  const icon = { up: statisticIncreaseIcon, down: statisticDecreaseIcon }[compare];
  return (
    <HStack accessible role="img" aria-label={words} gap={2}>
      {icon && <SvgText xml={icon} width={8} height={8} color={color} />}
      <Typography fontSize={12} fontWeight={600} color={color}>
        {`${ratio}%`}
      </Typography>
    </HStack>
  );
}
