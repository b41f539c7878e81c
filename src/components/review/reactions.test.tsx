import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { integrationsQueryKey } from '@/services/integrations/integrationsQueryService';
import { useReviewReactionsStore } from '@/stores/reviewReactions';
import { useDemoShop } from '@/testing/demoShop';
import { ReviewReactions } from './ReviewReactions';

const demo = useDemoShop();
const votes = () =>
  demo
    .requests({ method: 'POST', path: 'stars/reviews/' })
    .map(({ path }) => path.split('/').pop());

async function draw(meta: object) {
  useReviewReactionsStore.setState({ likes: {}, dislikes: {} });
  queryClient.setQueryData(integrationsQueryKey.base(), {
    data: { data: [{ app_code: 'stars', meta, category: { type: 'product_reviews' } }] },
  } as never);
  await renderAsync(
    <QueryClientProvider client={queryClient}>
      <ReviewReactions
        id="3"
        productId="gid://shopify/Product/7"
        totalLikes={4}
        totalDislikes={1}
      />
    </QueryClientProvider>,
  );
}
const press = async (name: string, count: number) => {
  fireEvent.press(screen.getByLabelText(name));
  await waitFor(() => expect(votes()).toHaveLength(count));
  await waitFor(() => expect(screen.getAllByRole('button')[0]).toBeEnabled());
};

test('a reaction that the review app does not take is undone, with the one that it replaced', async () => {
  await draw({ up_vote: true, down_vote: true });
  demo.rule({ path: 'upVote', body: { status: true } });
  demo.rule({ path: 'downVote', body: { data: null } }); // no word of success
  await press('Helpful, 4', 1);
  await press('Not helpful, 1', 2);
  screen.getByLabelText('Helpful, 5');
  screen.getByLabelText('Not helpful, 1');
  const { likes, dislikes } = useReviewReactionsStore.getState();
  expect([likes, dislikes]).toEqual([{ stars_review_3: true }, { stars_review_3: false }]);
});

test('two presses in a row are one reaction', async () => {
  await draw({ up_vote: true, down_vote: true });
  demo.rule({ path: 'Vote', body: { status: true } });
  const like = screen.getByLabelText('Helpful, 4');
  await act(async () => {
    fireEvent.press(like);
    fireEvent.press(like);
  });
  await screen.findByLabelText('Helpful, 5');
  expect(useReviewReactionsStore.getState().likes).toEqual({ stars_review_3: true });
  expect(votes()).toEqual(['upVote']);
});

test.each([
  ['an app with dislikes hears of the button that was pressed', true, ['upVote', 'upVote']],
  [
    'an app without them hears the opposite when a like is taken back',
    false,
    ['upVote', 'downVote'],
  ],
])('%s', async (_case, down_vote, heard) => {
  await draw({ up_vote: true, down_vote });
  demo.rule({ path: 'Vote', body: { status: true } });
  await press('Helpful, 4', 1);
  await press('Helpful, 5', 2);
  screen.getByLabelText('Helpful, 4');
  expect(votes()).toEqual(heard);
});
