import { handleLogout } from '@/services/customer/signOut';
import { earnForReview } from '@/services/reviews/earnForReview';
import { useLoyaltyStore } from '@/stores/loyalty';
import { comeToRest } from '@/testing/comeToRest';
import { becomeMember } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import { takeWalks } from '@/testing/walks';
import { personByEmail } from '../../../demo/accounts/people';
import { book } from '../../../demo/proxy/loyalty/books';
import { memberOf } from '../../../demo/proxy/loyalty/members';
import { completeShareTask } from './completeShareTask';

useDemoShop();

const people = ['ada@quenlo.test', 'grace@quenlo.test'];
const inBooks = (email = '') => memberOf(personByEmail(email)!);
const countOf = (email: string, event: string) =>
  inBooks(email).entries.filter((entry) => entry.event === event).length;

interface Members {
  /** Who is signed in, at the end. */
  order: string[];
  /** "ada@quenlo.test 7" for Ada's review of a product. */
  reviews: Set<string>;
  /** Whose shares they were. */
  shares: string[];
}

takeWalks<Members>('reviews and shares earn their points, once and for who has made them', {
  count: 3,
  begin: async () => {
    useLoyaltyStore.getState().clear();
    await becomeMember(people[0]);
    return { order: people, reviews: new Set(), shares: [] };
  },
  steps: {
    review: ({ order, reviews }, pick) => {
      const id = pick(['1', '2', '3']);
      reviews.add(`${order[0]} ${id}`);
      void earnForReview({ id, title: 'Mug' });
    },
    share: ({ order, shares }) => {
      const task = { event: 'share_product', earningId: '9' };
      useLoyaltyStore.setState({ latestPressGetPointEvent: task });
      shares.push(order[0]!);
      completeShareTask();
    },
    'earn elsewhere': ({ order }) =>
      book(inBooks(order[0]), { action: 'earn', event: 'manual', amount: 25 }),
    'somebody else signs in': async (members) => {
      await handleLogout();
      members.order = members.order.toReversed();
      await becomeMember(members.order[0]);
    },
  },
  hit: ['earning/complete', 'earning/list', 'customer/info', 'customer/histories'].map((path) => ({
    path,
  })),
  judge: async ({ reviews, shares }) => {
    await comeToRest();
    for (const email of people)
      expect([
        email,
        countOf(email, 'leave_product_review'),
        countOf(email, 'share_product_from_mobile'),
      ]).toEqual([
        email,
        [...reviews].filter((review) => review.startsWith(email)).length,
        shares.filter((one) => one === email).length,
      ]);
  },
});
