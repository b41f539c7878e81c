import { useShopAdminStore } from '@/stores/shopAdmin';
import type { PreviewShop } from '@/stores/shopPreview';

type Shop = Pick<PreviewShop, 'shopDomain' | 'themeId' | 'mode'>;

/** Themes come as texts or as numbers; none means the live one, and so does a look at the published app. */
function themeOf({ shopDomain, themeId, mode }: Shop) {
  const { shopAdminPreview, shopDetail } = useShopAdminStore.getState();
  const live = shopAdminPreview?.shopDomain === shopDomain ? shopDetail?.theme_id : undefined;
  return String((mode === 'preview' && themeId) || live || '');
}

/** Whether two mean the same shop and, in it, the same theme. */
export const isSameShop = (one: Shop | null, other: Shop | null) =>
  Boolean(one?.shopDomain) &&
  one!.shopDomain === other?.shopDomain &&
  themeOf(one!) === themeOf(other!);
