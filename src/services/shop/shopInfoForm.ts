import type { MobileAlert, ShopInfo, ShopPlugin, ShopProfile } from '@/stores/shopInfo';
import { recordOf, recordsOf, textOf, withRecords } from '@/utils/records';

const TEXTS = [
  'name',
  'email',
  'domain_url',
  'shop_url',
  'currency',
  'country',
  'money_with_currency_format',
  'storefront_access_token',
  'customer_accounts_version',
  'shopify_plan',
] as const satisfies (keyof ShopProfile)[];

/** The start-up record as all readers expect it; nothing when the answer holds no shop. */
export function shopInfoOf(payload: unknown): ShopInfo | undefined {
  const record = recordOf<ShopInfo>(payload);
  const shop = recordOf<ShopProfile>(record?.shop);
  if (!record || !shop) return undefined;
  const texts = Object.fromEntries(TEXTS.map((name) => [name, textOf(shop[name])]));
  const { assistants } = shop;
  return {
    ...withRecords(
      record,
      'translation',
      'cache',
      'integration_proxy',
      'android',
      'ios',
      'inactive_mode',
    ),
    shop: { ...shop, ...texts, assistants: Array.isArray(assistants) ? assistants : [] },
    shopify_api_version: textOf(record.shopify_api_version),
    qn_version_preview_android: textOf(record.qn_version_preview_android),
    plugins: recordsOf<ShopPlugin>(record.plugins).map((plugin) => withRecords(plugin, 'settings')),
    mobile_alert: recordsOf<MobileAlert>(record.mobile_alert),
  };
}
