import { queryClient } from '@/services/clients/queryClient';
import { loyaltyIntegrateWith } from '@/services/loyalty/loyaltyApp';
import { earnPoint } from '@/services/loyalty/earnPoint';
import { loyaltyQueryService } from '@/services/loyalty/loyaltyQueryService';
import type { LoyaltyEarningRule } from '@/services/loyalty/types';
import { getCustomer } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { recordsOf } from '@/utils/records';

const event = 'leave_review';

/** Gives a member the points of a review, once for each product, where the shop has such a rule. */
export async function earnForReview(product: { id: string; title: string }) {
  const userId = String(getCustomer().id ?? '');
  const { reviewProductListId, setReviewProductListId } = useLoyaltyStore.getState();
  const hasEarned = reviewProductListId.some(
    (entry) => entry.userId === userId && entry.productId === product.id,
  );
  if (!userId || hasEarned || !loyaltyIntegrateWith()) return;
  const rules = await queryClient.fetchQuery({
    ...loyaltyQueryService.getLoyaltyEarningPoint({ customerId: userId }),
    retry: 5, // nobody else asks again
  });
  const rule = recordsOf<LoyaltyEarningRule>(rules.data.data).find((each) => each.event === event);
  if (rule && (await earnPoint({ action: event, payload: { earningId: rule.id, product } })))
    setReviewProductListId({ userId, productId: product.id });
}
