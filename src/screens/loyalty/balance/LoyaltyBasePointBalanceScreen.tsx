import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { HistoryList } from '../history/HistoryList';

/** What has lately become of the balance that stands in the header. */
export function LoyaltyBasePointBalanceScreen() {
  const { t } = useTranslation();
  return (
    <HistoryList
      header={
        <Typography role="heading" fontSize={18} fontWeight={500} lineHeight={27}>
          {t('integrations:latest_activities')}
        </Typography>
      }
    />
  );
}
