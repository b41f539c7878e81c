import { pieceOf } from '@/services/design/designForm';
import type { DesignBlock } from '@/stores/appDesign';
import { recordOf, recordsOf, textOf, withRecords } from '@/utils/records';
import type { Campaign, MarketRegion, MarketSettings } from './types';

type InApp = NonNullable<Campaign['in_app']>;

/** What a campaign shows in the app; its banner and its bar are blocks of the design. */
function inAppOf(value: unknown): InApp {
  const inApp = withRecords(
    recordOf<InApp>(value) ?? {},
    'hero_banner',
    'announcement',
    'product_badge',
    'discount_popup',
  );
  for (const name of ['hero_banner', 'announcement'] as const) {
    const block: DesignBlock | undefined = inApp[name];
    if (block) inApp[name] = pieceOf(block);
  }
  return inApp;
}

export const campaignsOf = (payload: unknown): Campaign[] =>
  recordsOf<Campaign>(payload).map((campaign) => ({
    ...campaign,
    in_app: inAppOf(campaign.in_app),
  }));

/** A country without a code or a currency can't be sold to. */
const regionsOf = (value: unknown): MarketRegion[] =>
  recordsOf<MarketRegion>(value)
    .filter(
      ({ code, currency }) => textOf(code) && recordOf<typeof currency>(currency)?.currencyCode,
    )
    .map((region) => ({ ...region, name: textOf(region.name) || region.code }));

export function marketsOf(payload: unknown): MarketSettings {
  const { markets, backup_region } = recordOf<MarketSettings>(payload) ?? {};
  return {
    markets: recordsOf<{ regions?: unknown }>(markets).map((market) => ({
      ...market,
      regions: regionsOf(market.regions),
    })),
    backup_region: recordOf<{ code: string }>(backup_region),
  };
}
