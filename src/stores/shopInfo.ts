import { byHttps } from '@/platform/byHttps';
import { createStore } from './createStore';

export interface ShopProfile {
  id: number;
  name: string;
  email: string;
  domain_url: string;
  shop_url: string;
  currency: string;
  country: string;
  /** A template such as "${{amount}} USD". */
  money_with_currency_format: string;
  storefront_access_token: string;
  customer_accounts_version: string;
  campaign_exists: boolean;
  is_expert: boolean;
  customer_tracking: boolean;
  assistants: string[];
  shopify_plan: string;
}

export interface ShopPlugin {
  key: string;
  /** On when true or non-zero. */
  status: boolean | number;
  // oxlint-disable-next-line typescript/no-explicit-any -- each plugin has settings of its own
  settings?: Record<string, any>;
}

export interface MobileAlert {
  id: number | string;
  type: string;
  target: string;
  title: string;
  description: string;
  cta_action: string;
  cta_cancel: string;
  link: string;
}

/** What the start-up request tells about the merchant's shop. */
export interface ShopInfo {
  shop: ShopProfile;
  shopify_api_version: string;
  plugins: ShopPlugin[];
  translation?: { enable: boolean; locale: string };
  cache?: { timestamp: string | null; use_ls: boolean };
  integration_proxy?: { api_url: string; token: string };
  android?: { app_icon: string; qn_version: string; publish_link: string; status: string };
  ios?: { status: string };
  qn_version_preview_android?: string;
  splash_screen_image?: string;
  splash_screen_type?: string;
  mobile_alert?: MobileAlert[];
  inactive_mode?: {
    is_active: boolean;
    info?: { title?: string; icon?: string; description?: string };
  };
  used_v3?: number;
  preview_app_installation?: boolean;
  session_id?: string;
}

interface ShopInfoState {
  shopInfo?: ShopInfo;
  setShopInfo(shopInfo: ShopInfo | undefined): void;
}

export const useShopInfoStore = createStore<ShopInfoState>((set) => ({
  setShopInfo: (shopInfo) => set({ shopInfo }),
}));

/** The shop's record, outside components; nothing before start-up. */
export const getShopInfo = () => useShopInfoStore.getState().shopInfo;

/** The shop's website, as whose page a film asks for itself: YouTube wants to know. */
export const shopSite = () => byHttps(getShopInfo()?.shop.shop_url ?? '');

/** The entry of an app setting of the shop; a missing one counts as off. */
export const findPlugin = (shopInfo: ShopInfo | undefined, key: string) =>
  shopInfo?.plugins?.find((plugin) => plugin.key === key);

export const isPluginOn = (shopInfo: ShopInfo | undefined, key: string) =>
  Boolean(findPlugin(shopInfo, key)?.status);
