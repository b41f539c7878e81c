import { screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { becomeMember } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { RatingAndReviewScreen } from './RatingAndReviewScreen';

const demo = useDemoShop();
const average = { productId: 7, averageRating: 4.5, totalRating: 48 };
const praise = { data: [{ id: 1, author: 'Ada', rating: 5, content: 'Two cups.' }] };

test.each([
  ['whose app tells no more than the average have no bars that say 0', [average], 1],
  ['whose average can’t be read are not said to be none', undefined, 0],
])('reviews %s', async (_case, ratings, averages) => {
  await becomeMember();
  demo.rule({ path: 'judgeme/reviews', body: { status: true, data: praise } });
  demo.rule({ path: 'reviews/products', body: { status: Boolean(ratings), data: ratings } });
  await openScreen(RatingAndReviewScreen, { product: { id: 'gid://shopify/Product/7' } });
  await screen.findByText('Two cups.');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryAllByText(/ ratings$/)).toHaveLength(averages);
  expect(screen.queryByLabelText('1 / 5')).toBeNull(); // the stars beside the lowest bar
});
