import { createStore } from './createStore';
import type { PreviewShop } from './shopPreview';

/** What the admin API tells of a shop; the Storefront client needs it before the shop was started. */
export interface AdminShopDetail {
  shopify_domain?: string;
  name?: string;
  email?: string;
  phone?: string;
  /** As "(GMT+05:30) Mumbai". */
  timezone?: string;
  /** The live theme. */
  theme_id?: number | string;
  /** Whether it has changes that shoppers don't see yet. */
  publish_changes?: number | boolean;
  /** 0 while the design has the old format. */
  used_v3?: number;
  /** Of the merchant in Quenlo's support chat. */
  crisp_id?: string;
  /** Whether Quenlo made the app for the merchant, and keeps it. */
  is_expert?: boolean;
  shopify_api_version?: string;
  storefront_access_token?: string;
}

interface ShopAdminState {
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
