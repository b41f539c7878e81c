import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import { useProductActions } from './useProductActions';

/** For shops with an app that takes offers. */
export function ButtonMakeOffer() {
  const { t } = useTranslation();
  const actions = useProductActions();
  if (!actions.appIntegrationMakeAnOffer) return null;
  return (
    <Button
      fullWidth
      variant="secondary"
      title={t('integrations:make_an_offer')}
      disabled={actions.isSoldOut || actions.isVariantHasBooking}
      isLoading={actions.loadingState.makeAnOfferButton || actions.isFindingOut}
      onPress={() => void actions.handleMakeAnOffer()}
    />
  );
}
