import { useShopAdminStore } from '@/stores/shopAdmin';

const shopNow = () => {
  const { shopAdminPreview: shop, shopDetail } = useShopAdminStore.getState();
  return `${shop?.shopDomain}/${shop?.themeId || shopDetail?.theme_id}`;
};

/**
 * Returns what tells later whether the admin tabs still work on the same shop and theme: an answer that
 * comes after that concerns nobody any more.
 */
export function markShop() {
  const then = shopNow();
  return () => shopNow() === then;
}
