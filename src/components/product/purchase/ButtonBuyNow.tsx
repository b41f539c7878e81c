import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import type { DesignSettings } from '@/stores/branding';
import { useProductActions } from './useProductActions';

interface ButtonBuyNowProps {
  buyNowSettings?: DesignSettings;
  /** Runs when the checkout has opened. */
  onBuyNow?: () => void;
}

/** Straight to the checkout, past the cart. */
export function ButtonBuyNow({ buyNowSettings, onBuyNow }: ButtonBuyNowProps) {
  const { t } = useTranslation();
  const actions = useProductActions({ onBuyNow });
  return (
    <Button
      testID="BuyNowButton"
      fullWidth
      title={t(buyNowSettings?.text || 'product:button_buy_now')}
      variant={buyNowSettings?.button_type || undefined}
      disabled={actions.isSoldOut || actions.isVariantHasBooking}
      isLoading={actions.loadingState.checkoutNowButton || actions.isFindingOut}
      onPress={actions.handlePressBuyNow}
    />
  );
}
