import { switchQueries } from '@/services/clients/queryClient';
import { switchShop } from '@/services/shop/switchShop';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore } from '@/stores/shopPreview';

/** Takes a shop off the list. Its merchant's token goes with it, wherever it was in use. */
export function removeShop(domain: string) {
  const { shopPreview, removeFromPreviewList } = useShopPreviewStore.getState();
  removeFromPreviewList(domain);
  if (shopPreview?.shopDomain === domain) switchShop(null);
  const { shopAdminPreview, setShopAdminPreview } = useShopAdminStore.getState();
  if (shopAdminPreview?.shopDomain !== domain) return;
  setShopAdminPreview(null);
  switchQueries(false);
}
