import { runMutation } from '@/services/clients/runMutation';
import { earnSurely } from '@/services/loyalty/earnSurely';
import { loyaltyApi } from '@/services/loyalty/loyaltyApi';
import { loyaltyIntegrateWith } from '@/services/loyalty/loyaltyApp';
import { idOfMember } from '@/services/loyalty/markMember';
import type { LoyaltyEarningRule } from '@/services/loyalty/types';
import { useLoyaltyStore } from '@/stores/loyalty';
import { once } from '@/utils/once';
import { recordsOf } from '@/utils/records';

const event = 'leave_review';

/** Gives a member the points of a review, once for each product, where the shop has such a rule. */
export const earnForReview = once(
  async (product: { id: string; title: string }, userId: string = idOfMember()) => {
    const store = useLoyaltyStore.getState();
    const hasEarned = store.reviewProductListId.some(
      (entry) => entry.userId === userId && entry.productId === product.id,
    );
    if (!userId || hasEarned || !loyaltyIntegrateWith()) return;
    // no query: a sign-out would end it
    const mutationFn = () => loyaltyApi.getLoyaltyEarningPoint({ customerId: userId });
    const rules = await runMutation({ mutationFn, retry: 5 }, undefined); // nobody else asks again
    const rule = recordsOf<LoyaltyEarningRule>(rules.data.data).find(
      (each) => each.event === event,
    );
    if (!rule) return;
    store.setLatestPressGetPointEvent({ event, earningId: String(rule.id) });
    await earnSurely({ id: userId, type: 'product', data: { event, earningId: rule.id, product } });
    store.setReviewProductListId({ userId, productId: product.id });
  },
  ({ id }, userId: string = idOfMember()) => [userId, id],
);
