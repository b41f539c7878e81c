import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import { KELVO_TAG } from '@/services/integrations/kelvo/kelvoTag';
import { useProductActions } from './useProductActions';

/** The buttons that buy the product; what can't be bought says why in their place. */
export function Purchasable({ children }: { children: ReactNode }) {
  const { productDetail, isSoldOut } = useProductActions();
  if (productDetail?.tags?.includes(KELVO_TAG)) return <ButtonProductKelvo />;
  return isSoldOut ? <ButtonSoldOut /> : children;
}

function ButtonProductKelvo() {
  const { t } = useTranslation();
  const title = t('product:gift_product_message') || 'This product is available as a gift';
  return <Button fullWidth disabled accessibilityRole="button" variant="secondary" title={title} />;
}

/** Where the shop has an app for it, people can ask to be told when there is more. */
function ButtonSoldOut() {
  const { t } = useTranslation();
  const { appIntegrationBackInStock, handleBackInStock } = useProductActions();
  return appIntegrationBackInStock ? (
    <Button
      fullWidth
      variant="secondary"
      title={t('integrations:restock_alert_button')}
      onPress={handleBackInStock}
    />
  ) : (
    <Button
      fullWidth
      disabled
      accessibilityRole="button"
      title={t('product:button_out_of_stock')}
    />
  );
}
