import { runMutation } from '@/services/clients/runMutation';
import { sendOnce } from '@/services/clients/sendOnce';
import { pause } from '@/utils/pause';
import { recordsOf } from '@/utils/records';
import { completeEarning, UNTIL_COUNTED, type Earning } from './completeEarning';
import { isFinalNo, isLoyaltyRefusal, loyaltyApi } from './loyaltyApi';
import { idOfMember } from './markMember';
import type { LoyaltyHistoryEntry } from './types';

/** With the pauses between them they take some minutes. */
const RETRIES = 8;

/** In the history a review is a "leave_product_review", a share a "share_product_from_mobile". */
const wordOf = (event: string) => event.replace('leave_', '');

/** The member's newest points of this kind; none for who has no record yet: the first points may begin it. */
async function readLatest({ id, data: { event = '' } }: Earning) {
  try {
    const record = await loyaltyApi.getLoyaltyCustomerInfo({ customerId: id });
    const customerId = String(record.data.data?.id ?? '');
    const history = await loyaltyApi.getLoyaltyHistory({ customerId, page: 1, perPage: 20 });
    const entries = recordsOf<LoyaltyHistoryEntry>(history.data.data?.items);
    const latest = entries.find((entry) => entry.event?.includes(wordOf(event)));
    return latest && `${latest.id} ${latest.createdAt}`;
  } catch (error) {
    if (!isFinalNo(error)) throw error;
    return undefined;
  }
}

const earn = sendOnce({
  wishOf: (earning: Earning) => earning,
  before: readLatest,
  send: (earning) => completeEarning(earning),
  /** The balance would not tell: people earn and spend elsewhere meanwhile. */
  find: async (earning, before) => {
    await pause(UNTIL_COUNTED);
    return (await readLatest(earning)) !== before || undefined;
  },
  isRefusal: isLoyaltyRefusal,
});

/**
 * For what is done and over, such as a review: nobody can press again for its points. It goes on for some minutes while
 * no answer comes, also when the member has signed out. One after the other: the history doesn't tell two apart.
 */
export const earnSurely = (earning: Earning) =>
  runMutation(
    {
      scope: { id: `earn ${earning.data.event}` },
      mutationFn: earn,
      retry: (failures, error) => failures < RETRIES && !isFinalNo(error),
    },
    { id: idOfMember(), ...earning },
  );
