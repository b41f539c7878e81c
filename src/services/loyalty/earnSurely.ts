import { sendOnce } from '@/services/clients/sendOnce';
import { longerPauses } from '@/utils/longerPauses';
import { pause } from '@/utils/pause';
import { completeEarning, UNTIL_COUNTED, type Earning } from './completeEarning';
import { isBusy, isLoyaltyRefusal, loyaltyApi } from './loyaltyApi';
import { idOfMember, markMember } from './markMember';

const MOST_TRIES = 6;

const isNo = (error: unknown) => isLoyaltyRefusal(error) && !isBusy(error);

/** Nothing for who has no record yet: the first points may begin it. */
const readBalance = (customerId: string) =>
  loyaltyApi.getLoyaltyCustomerInfo({ customerId }).then(
    ({ data }) => data.data?.points,
    (error) => {
      if (!isNo(error)) throw error;
    },
  );

const earn = sendOnce({
  wishOf: (wish: { customerId: string; earning: Earning }) => wish,
  before: ({ customerId }) => readBalance(customerId),
  send: ({ earning }) => completeEarning(earning),
  /** Any other balance will do: rather no points than twice as many. */
  find: async ({ customerId }, before) => {
    await pause(UNTIL_COUNTED);
    return (await readBalance(customerId)) !== before || undefined;
  },
  isRefusal: isLoyaltyRefusal,
});

/**
 * For what is done and over, such as a review: nobody can press again for its points. It goes on for some minutes while
 * no answer comes.
 */
export async function earnSurely(earning: Earning) {
  const isStillIn = markMember();
  const customerId = idOfMember();
  const nextTry = longerPauses();
  for (let tries = 1; ; tries += 1) {
    try {
      return await earn({ customerId, earning });
    } catch (error) {
      if (isNo(error) || tries === MOST_TRIES) throw error;
      await nextTry();
      if (!isStillIn()) throw error;
    }
  }
}
