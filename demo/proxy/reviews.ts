import { opinions, questions } from '../data/opinions';
import { hosts } from '../hosts';
import { ok, to, type Route } from '../http';
import { bareId } from '../storefront/globalId';
import { products } from '../storefront/catalogue';

const base = `${hosts.proxy}/api/product_review/v1/:app`;

/** Spreads the ratings of a product so that they agree with its average. */
const details = (average: number, count: number) => {
  const fives = Math.round(count * Math.max(0, average - 4));
  const ones = Math.round(count * 0.02);
  const fours = count - fives - ones;
  return [ones, 0, 0, fours, fives].map((total, index) => ({ starRating: index + 1, total }));
};

const ratings = products.flatMap(({ goods: { id, rating } }) =>
  rating
    ? [
        {
          productId: bareId('Product', id),
          averageRating: rating[0],
          totalRating: rating[1],
          ratingDetails: details(...rating),
        },
      ]
    : [],
);

/** Products without a rating have no reviews either; the others differ a little. */
const written = <Entry>(entries: Entry[], product: string | null) => {
  const place = ratings.findIndex(({ productId }) => String(productId) === product);
  const data = place < 0 ? [] : entries.slice(place % 3).map((entry, id) => ({ id, ...entry }));
  return ok({ data, meta: { nextPage: null } });
};

export const reviewRoutes: Route[] = [
  to(`GET ${base}/reviews/products`, ({ url }) => {
    const asked = [...url.searchParams].flatMap(([name, value]) =>
      name.startsWith('product_ids') ? [value.split('/').pop()] : [],
    );
    return ok(ratings.filter(({ productId }) => asked.includes(String(productId))));
  }),
  to(`GET ${base}/reviews`, ({ url }) => written(opinions, url.searchParams.get('product_id'))),
  to(`GET ${base}/questions`, ({ url }) => written(questions, url.searchParams.get('product_id'))),
];
