import { compareShopifyId } from '@/utils/shopifyId';
import { recordsOf } from '@/utils/records';
import type { LoyaltyBestCampaign } from './types';

interface Wares {
  productId: string;
  variantId?: string;
  collectionIds: string[];
}

/** Milliseconds since the epoch; nothing for what is no date. */
export const momentOf = (date: string | undefined) => Date.parse(date ?? '') || undefined;

/** Whether shoppers get its price at this moment. */
export function isRunning({ status, startsAt, endsAt, reward }: LoyaltyBestCampaign, now: number) {
  const isOn = status !== false && reward && reward.isActive !== false;
  return Boolean(isOn) && now >= (momentOf(startsAt) ?? 0) && now < (momentOf(endsAt) ?? Infinity);
}

/** Whether a campaign is for this variant. One that names neither products nor collections is for all. */
export function checkProductInCampaign(
  { reward }: LoyaltyBestCampaign,
  { productId, variantId, collectionIds }: Wares,
) {
  const products = recordsOf<{ id: string; variants?: { nodes?: unknown } }>(
    reward?.settings?.products,
  );
  const collections = reward?.settings?.collectionIds ?? [];
  if (products.length === 0 && collections.length === 0) return true;

  const product = products.find(({ id }) => compareShopifyId(id, productId));
  const variants = recordsOf<{ id: string }>(product?.variants?.nodes);
  const isListed =
    product &&
    (!variantId ||
      variants.length === 0 ||
      variants.some(({ id }) => compareShopifyId(id, variantId)));
  return (
    Boolean(isListed) ||
    collections.some((id) => collectionIds.some((own) => compareShopifyId(id, own)))
  );
}

/** What a campaign takes off the price of one piece. */
export function discountOf({ reward }: LoyaltyBestCampaign, price: number) {
  const value = Math.max(0, Number(reward?.rewardValue) || 0);
  return Math.min(price, reward?.event === 'percentage_discount' ? (value / 100) * price : value);
}
