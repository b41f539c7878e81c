import { createStore } from './createStore';
import type { PreviewShop } from './shopPreview';

/** What the admin API tells of a shop; the Storefront client needs it before the shop was started. */
export interface AdminShopDetail {
  shopify_api_version?: string;
  storefront_access_token?: string;
  [member: string]: unknown;
}

export interface ShopAdminState {
  /** The shop whose admin face is open. */
  shopAdminPreview: PreviewShop | null;
  /** Its latest detail; it goes when another shop is opened. */
  shopDetail?: AdminShopDetail;
  setShopAdminPreview(shop: PreviewShop | null): void;
  setShopDetail(shopDomain: string, detail: AdminShopDetail): void;
}

export const useShopAdminStore = createStore<ShopAdminState>((set, get) => ({
  shopAdminPreview: null,
  setShopAdminPreview: (shopAdminPreview) => {
    const isSame = get().shopAdminPreview?.shopDomain === shopAdminPreview?.shopDomain;
    set({ shopAdminPreview, ...(!isSame && { shopDetail: undefined }) });
  },
  setShopDetail: (shopDomain, shopDetail) => {
    if (get().shopAdminPreview?.shopDomain === shopDomain) set({ shopDetail });
  },
}));

export const shopAdminPreviewSelector = (state: ShopAdminState) => state.shopAdminPreview;
export const getShopDetail = () => useShopAdminStore.getState().shopDetail;
