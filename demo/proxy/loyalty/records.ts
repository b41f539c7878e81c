import { isSpent } from '../../cart/issuedCodes';
import { tiers, type Gift } from '../../data/loyalty/gifts';
import { loyaltySettings } from '../../data/loyalty/settings';
import type { Call } from '../../http';
import { collectionBy, productBy } from '../../storefront/lookup';
import { cdnAddress } from '../../storefront/pictures';
import { spentBy, type Member, type Reward } from './books';
import { tierOf } from './orders';

/** What a gift is limited to, as both the ways to spend points and the codes tell it. */
export const limitsOf = ({ collection, event, maxShippingFee, product }: Gift) => {
  const shelf = collection && collectionBy({ handle: collection });
  const title = product && productBy({ handle: product })?.title;
  return {
    maxShippingFee,
    collectionIds: shelf ? [Number(shelf.id.split('/').at(-1))] : undefined,
    freeProducts: title ? [{ title, variants: [] }] : undefined,
    // of several discounts on the whole order the cart takes one
    orderCombineDiscount: Boolean(collection || product || event === 'free_shipping'),
    productCombineDiscount: true,
    shippingCombineDiscount: true,
  };
};

export const rewardRecord = ({ code, expiredAt, gift, id, isStepwise, value }: Reward) => {
  const { collectionIds, ...limits } = limitsOf(gift);
  return {
    id,
    code,
    type: gift.event,
    title: gift.title,
    isUsed: isSpent(code),
    metadata: {
      ...limits,
      collections: collectionIds,
      expiredAt,
      minPurchase: gift.minPurchase,
      calculateType: isStepwise ? 'increment' : undefined,
      ...(gift.event === 'store_credit' ? { rewardValue: value } : { discountValue: value }),
    },
  };
};

const tierRecord = ({ bonus, rewards, title, value }: (typeof tiers)[number]) => ({
  title,
  value,
  rewards: rewards.map((gift) => ({
    event: gift.event,
    title: gift.title,
    rewardValue: gift.rewardValue,
    settings: limitsOf(gift),
  })),
  benefits: bonus ? [{ type: 'percentage', amount: bonus }] : [],
});

export const tierStanding = (member: Member, call: Call) => {
  const place = tierOf(member);
  const tier = tiers[place]!;
  return {
    current: {
      ...tierRecord(tier),
      icon: cdnAddress(`shop/${tier.icon}.webp`, call),
      currentValue: Math.round(spentBy(member) * 100) / 100,
      startAt: member.tierSince,
    },
    next: tiers.slice(place + 1).map(tierRecord),
    settings: { entryMethod: 'money_spent' },
  };
};

/** With an invitation the settings name who sent it. */
export const settingsFor = (sender: { firstName: string; lastName: string } | undefined) => ({
  ...loyaltySettings,
  referralCustomer: sender && { firstName: sender.firstName, lastName: sender.lastName },
});
