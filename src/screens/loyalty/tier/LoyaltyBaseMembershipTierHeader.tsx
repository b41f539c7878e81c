import { useTranslation } from '@/i18n/translator';
import { BandHeader } from '../band/BandHeader';

/** The top of the band that goes on behind the ring. */
export function LoyaltyBaseMembershipTierHeader() {
  const { t } = useTranslation();
  return <BandHeader title={t('storefront:current_tier')} />;
}
