import { queryClient } from '@/services/clients/queryClient';
import { earnSurely } from '@/services/loyalty/earnSurely';
import { loyaltyIntegrateWith } from '@/services/loyalty/loyaltyApp';
import { loyaltyQueryService } from '@/services/loyalty/loyaltyQueryService';
import { idOfMember } from '@/services/loyalty/markMember';
import type { LoyaltyEarningRule } from '@/services/loyalty/types';
import { useLoyaltyStore } from '@/stores/loyalty';
import { once } from '@/utils/once';
import { recordsOf } from '@/utils/records';

const event = 'leave_review';

/** Gives a member the points of a review, once for each product, where the shop has such a rule. */
export const earnForReview = once(
  async (product: { id: string; title: string }) => {
    const userId = idOfMember();
    const store = useLoyaltyStore.getState();
    const hasEarned = store.reviewProductListId.some(
      (entry) => entry.userId === userId && entry.productId === product.id,
    );
    if (!userId || hasEarned || !loyaltyIntegrateWith()) return;
    const rules = await queryClient.fetchQuery({
      ...loyaltyQueryService.getLoyaltyEarningPoint({ customerId: userId }),
      retry: 5, // nobody else asks again
    });
    const rule = recordsOf<LoyaltyEarningRule>(rules.data.data).find(
      (each) => each.event === event,
    );
    if (!rule) return;
    store.setLatestPressGetPointEvent({ event, earningId: String(rule.id) });
    // theirs also when somebody else has signed in by now
    await earnSurely({ id: userId, type: 'product', data: { event, earningId: rule.id, product } });
    store.setReviewProductListId({ userId, productId: product.id });
  },
  ({ id }) => [idOfMember(), id],
);
