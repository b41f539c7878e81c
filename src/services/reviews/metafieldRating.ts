import type { Metafields, ProductRating } from '@/services/products/types';
import { recordOf } from '@/utils/records';

type Find = (namespace: string, key?: string) => string | undefined;

function parse(text: string | undefined) {
  try {
    return recordOf(JSON.parse(text || 'null'));
  } catch {
    return undefined;
  }
}

const formatRatingCorvane = (metafields?: Metafields) =>
  parse(metafields?.find((field) => field?.namespace === 'app--1524793--corvane')?.value);

const numberOr = (value: unknown, other?: unknown) =>
  value !== undefined && value !== '' && Number.isFinite(Number(value)) ? value : other;

/** Stars and count as each review app keeps them in the product. */
const readers: Record<string, ((find: Find, fields: Metafields) => unknown[]) | undefined> = {
  judgeme(find) {
    const badge = /data-average-rating='([^']*)'[^>]*data-number-of-reviews='([^']*)'/.exec(
      find('judgeme', 'badge') ?? '',
    );
    return [
      numberOr(parse(find('reviews', 'rating'))?.value, badge?.[1]),
      numberOr(find('reviews', 'rating_count'), badge?.[2]),
    ];
  },
  fera: (find) => [parse(find('reviews', 'rating'))?.value, find('reviews', 'rating_count')],
  corvane(_find, fields) {
    const rating = formatRatingCorvane(fields);
    return [rating?.average_rating, rating?.review_number];
  },
  opinew: (find) => [
    find('opinew_metafields', 'reviews_average'),
    find('opinew_metafields', 'reviews_count'),
  ],
  growave(find) {
    const rating = parse(find('ssw', 'review'));
    return [rating?.avg, rating?.count];
  },
};

/** A product's stars from its own record, as the shop's review app left them there. */
export function metafieldRating(
  app: string | undefined,
  metafields: Metafields = [],
): ProductRating | undefined {
  const find: Find = (namespace, key) =>
    metafields.find((field) => field?.namespace === namespace && field.key === key)?.value;
  const [rating, count] = readers[app ?? '']?.(find, metafields) ?? [];
  return numberOr(rating) === undefined
    ? undefined
    : { rating: Number(rating), ratingCount: Number(count) || 0 };
}
