import { useTranslation } from '@/i18n/translator';
import { share } from '@/platform/share';
import { useShopInfoStore } from '@/stores/shopInfo';
import { toast } from '@/stores/toast';

/** Shares a text in the shop's name. Nothing waits for what the shopper does with it. */
export function useShare() {
  const { t } = useTranslation();
  const shop = useShopInfoStore((state) => state.shopInfo?.shop.name);
  const onShare = async (message: string) => {
    const isCopied = await share(message, shop);
    if (isCopied) toast.show({ message: t('storefront:copied'), variant: 'success' });
  };
  return { onShare };
}
