import { queryClient } from '@/services/clients/queryClient';
import { useDemoShop } from '@/testing/demoShop';
import { reviewLists } from './reviewLists';

const demo = useDemoShop();
const params = { app: 'stars', product_id: '7', limit: 20, order_by: 'date', order_type: 'desc' };

test.each([
  ['an app that leads back to the first page has no more', { data: [{ id: 1 }], next: '1' }, 1],
  ['nor has one with an empty page', { data: [], next: 2 }, 1],
  ['nor one that names the same page again', { data: [{ id: 1 }], next: 2 }, 2],
])('%s', async (_case, { data, next }, pages) => {
  const body = { status: true, data: { data, meta: { nextPage: next } } };
  demo.rule({ path: 'product_review', body });
  for (const list of Object.values(reviewLists)) {
    const answer = await queryClient.fetchInfiniteQuery({ ...list(params as never), pages: 4 });
    expect(answer.pages).toHaveLength(pages);
  }
});

test('what an app leaves out or writes in another form harms nobody', async () => {
  const odd = { id: 9, author: null, images: null, reply: [], rating: '4', country: 'US' };
  demo.rule({ path: 'product_review', body: { data: [null, 'no', odd], meta: null } });
  const answer = await queryClient.fetchInfiniteQuery(reviewLists.getReviews(params as never));
  expect(answer.pages[0]?.items).toEqual([
    expect.objectContaining({
      id: '9',
      author: '',
      images: [],
      reply: '',
      rating: 4,
      country: 'us',
    }),
  ]);
});
