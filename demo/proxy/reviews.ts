import { googleReviews } from '../data/googleReviews';
import { opinions, questions, raters, remarks, type Opinion } from '../data/opinions';
import { hosts } from '../hosts';
import { ok, refuse, to, type Call, type Route } from '../http';
import { kept } from '../state';
import { products } from '../storefront/catalogue';
import { bareId } from '../storefront/globalId';
import { cdnAddress } from '../storefront/pictures';

const base = `${hosts.proxy}/api/product_review/v1/:app`;
const DAY = 86_400_000;

interface Review extends Opinion {
  id: number;
  images?: string[];
  /** What the shopper at this demo thinks of it. */
  vote?: Vote;
}
type Vote = 'totalLikes' | 'totalDislikes';

/** How many gave one, two … five stars, so that it agrees with the average. */
const spread = (average: number, count: number) => {
  const fives = Math.round(count * Math.max(0, average - 4));
  const ones = Math.round(count * 0.02);
  return [ones, 0, 0, count - fives - ones, fives];
};

/** Each product shows some of the longer opinions; most people only leave their stars. */
function write(place: number, [average, count]: [number, number]): Review[] {
  const stars = spread(average, count).flatMap((people, index) => Array(people).fill(index + 1));
  const first = opinions.slice(place % 3);
  return Array.from({ length: count }, (_, id) => ({
    id,
    ...(first[id] ?? {
      author: raters[(id + place) % raters.length] ?? '',
      createdAt: new Date(Date.UTC(2025, 8, 20) - id * 2 * DAY).toISOString(),
      rating: stars[(id * 7) % count],
      title: '',
      content: remarks[(id + place) % remarks.length] ?? '',
    }),
  }));
}

/** The reviews by product, the new ones too. */
const shelves = () =>
  kept(
    'reviews',
    () =>
      new Map(
        products.flatMap(({ goods: { id, rating } }, place) =>
          rating
            ? [[String(bareId('Product', id)), { rating, written: write(place, rating) }]]
            : [],
        ),
      ),
  );

/** A page of a list; the app asks for the first one without a number. */
function pageOf(entries: Review[], { searchParams }: URL) {
  const page = Number(searchParams.get('page')) || 1;
  const limit = Number(searchParams.get('limit')) || 10;
  const way = searchParams.get('order_type') === 'asc' ? 1 : -1;
  const valueOf = ({ rating = 0, createdAt }: Review) =>
    searchParams.get('order_by') === 'rating' ? rating : Date.parse(createdAt);
  const data = entries
    .toSorted((one, other) => way * (valueOf(one) - valueOf(other)))
    .slice((page - 1) * limit, page * limit);
  return ok({ data, meta: { nextPage: page * limit < entries.length ? page + 1 : null } });
}

const reviewsOf = ({ url }: Call) =>
  pageOf(shelves().get(url.searchParams.get('product_id') ?? '')?.written ?? [], url);

const questionsOf = ({ url }: Call) =>
  pageOf(
    shelves().has(url.searchParams.get('product_id') ?? '')
      ? questions.map((question, id) => ({ id, ...question }))
      : [],
    url,
  );

function ratingsOf({ url }: Call) {
  const asked = [...url.searchParams].flatMap(([name, value]) =>
    name.startsWith('product_ids') ? [value.split('/').pop() ?? ''] : [],
  );
  return ok(
    asked.flatMap((productId) => {
      const shelf = shelves().get(productId);
      if (!shelf) return [];
      const [average, count] = shelf.rating;
      const added = shelf.written.slice(count).map(({ rating = 0 }) => rating);
      const total = count + added.length;
      const sum = added.reduce((stars, each) => stars + each, average * count);
      const ratingDetails = spread(average, count).map((people, index) => ({
        starRating: index + 1,
        total: people + added.filter((stars) => stars === index + 1).length,
      }));
      return [
        {
          productId: Number(productId),
          averageRating: Math.round((sum / total) * 100) / 100,
          totalRating: total,
          ratingDetails,
        },
      ];
    }),
  );
}

function add({ json }: Call) {
  const { product_id, name, email, rate, title, body, images = [] } = json;
  if (!email || !title || !body || !(rate >= 1 && rate <= 5))
    return refuse(422, 'The review is not complete');
  const shelf = shelves().get(String(product_id));
  if (!shelf) return refuse(404, 'No such product');
  shelf.written.push({
    id: shelf.written.length,
    author: name,
    createdAt: new Date().toISOString(),
    rating: rate,
    title,
    content: body,
    images: images.filter(Boolean),
  });
  return ok();
}

/** The same vote again takes it back, the other one moves it over. */
const vote =
  (kind: Vote) =>
  ({ json }: Call) => {
    const { product_id, review_id } = json;
    const written = shelves().get(String(product_id))?.written ?? [];
    const review = written.find(({ id }) => String(id) === String(review_id));
    if (!review) return refuse(404, 'No such review');
    const before = review.vote;
    review.vote = before === kind ? undefined : kind;
    if (before) review[before] = (review[before] ?? 0) - 1;
    if (review.vote) review[kind] = (review[kind] ?? 0) + 1;
    return ok();
  };

export const reviewRoutes: Route[] = [
  to(`GET ${base}/reviews/products`, ratingsOf),
  to(`GET ${base}/reviews`, reviewsOf),
  to(`GET ${base}/questions`, questionsOf),
  to(`POST ${base}/reviews`, add),
  to(`POST ${base}/reviews/upVote`, vote('totalLikes')),
  to(`POST ${base}/reviews/downVote`, vote('totalDislikes')),
  to(`GET ${hosts.proxy}/api/social_proof/shop/:app/reviews`, ({ here }) =>
    ok({ ...googleReviews, imageUrl: cdnAddress('shop/icon.webp', { here }) }),
  ),
];
