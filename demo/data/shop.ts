import { hosts } from '../hosts';

export const storefrontToken = 'demo-storefront-token';
export const proxyToken = 'demo-proxy-token';
export const apiVersion = '2026-04';
export const shopId = 64210000001;

/** Languages beside English; `data/texts` holds their texts. */
export const languages = ['en', 'de'];

const on = (key: string, settings: Record<string, unknown> = {}) => ({ key, status: 1, settings });
const off = (key: string) => ({ key, status: 0, settings: {} });

/** "REQUIRED" lets only signed-in customers check out. */
export const customerAccounts: 'OPTIONAL' | 'REQUIRED' = 'OPTIONAL';

/** "NEW_CUSTOMER_ACCOUNTS" lets customers sign in on a page of the shop, without a password. */
const accountKind: 'CLASSIC' | 'NEW_CUSTOMER_ACCOUNTS' = 'CLASSIC';

/** The app settings of the shop, until its merchant changes them. */
export const plugins = [
  on('multi_language', { default: 'en', codes: languages }),
  on('multi_currency_support'),
  on('product_stickers'),
  on('search_by_voice'),
  on('search_by_barcode'),
  on('satisfaction_feedback'),
  on('app_review_popup'),
  off('wishlist_require_login'),
  accountKind === 'CLASSIC' ? off('no_password_login') : on('no_password_login'),
  off('out_of_stock_hiding'),
  off('out_of_stock_variant_hiding'),
  off('white_labeled_app'),
];

/** The record with which the app starts; `cdn` gives the address of a picture. */
export const startUpRecord = (cdn: (file: string) => string) => ({
  shop: {
    id: shopId,
    name: 'Linden & Loft',
    email: 'hello@linden-loft.test',
    domain_url: hosts.shop,
    shop_url: `https://${hosts.shop}`,
    currency: 'USD',
    country: 'US',
    money_with_currency_format: '${{amount}}',
    storefront_access_token: storefrontToken,
    customer_accounts_version: accountKind,
    campaign_exists: true,
    is_expert: false,
    customer_tracking: false,
    assistants: ['product_assistant'],
    shopify_plan: 'partner_test',
  },
  shopify_api_version: apiVersion,
  integration_proxy: { api_url: `https://${hosts.proxy}`, token: proxyToken },
  android: {
    app_icon: cdn('shop/icon.webp'),
    qn_version: '1.0.0',
    publish_link: 'https://play.google.com/store/apps/details?id=io.quenlo.preview',
    status: 'published',
  },
  ios: { status: 'published' },
  qn_version_preview_android: '',
  mobile_alert: [],
  inactive_mode: { is_active: false, info: { title: '', icon: '', description: '' } },
  used_v3: 1,
  preview_app_installation: true,
  session_id: 'demo-session',
});
