import NiceModal from '@ebay/nice-modal-react';
import { Button } from '@/components/ui/Button';
import { ruleIcon } from '@/components/assets/icons';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import type { SizeChart } from '@/services/integrations/sizeChart/types';
import { useTheme } from '@/theme/theme';

/** Opens the chart of a product's sizes. */
export function SizeChartButton({ chart }: { chart: SizeChart }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <Button
      variant="plain"
      title={t('integrations:size_chart')}
      icon={ruleIcon}
      textColor={theme.primary_text_color}
      textStyle={{ fontWeight: 600 }}
      onPress={() => void NiceModal.show(MODAL_IDS.SizeChartSheet, { chart })}
    />
  );
}
