import { metafieldRating } from './metafieldRating';

const badge = (average: string, count: string) =>
  `<div class='jdgm' data-average-rating='${average}' data-number-of-reviews='${count}'></div>`;

test.each<[string, string | undefined, Record<string, string>, [number, number] | undefined]>([
  [
    'the fields of the rating come before the badge',
    'judgeme',
    {
      'reviews/rating': '{"value":"4.5"}',
      'reviews/rating_count': '12',
      'judgeme/badge': badge('1', '2'),
    },
    [4.5, 12],
  ],
  ['a badge alone is enough', 'judgeme', { 'judgeme/badge': badge('4.2', '7') }, [4.2, 7]],
  [
    'a broken field counts as missing',
    'judgeme',
    { 'reviews/rating': '{"value":', 'judgeme/badge': badge('4.2', '7') },
    [4.2, 7],
  ],
  ['a count without stars is nothing', 'fera', { 'reviews/rating_count': '3' }, undefined],
  ['a record of one app', 'growave', { 'ssw/review': '{"avg":3.5,"count":9}' }, [3.5, 9]],
  ['two fields of another', 'opinew', { 'opinew_metafields/reviews_average': '4' }, [4, 0]],
  [
    'another, whatever the key',
    'corvane',
    { 'app--1524793--corvane/x': '{"average_rating":"5","review_number":"1"}' },
    [5, 1],
  ],
  [
    'without a review app there are no stars',
    undefined,
    { 'judgeme/badge': badge('4', '7') },
    undefined,
  ],
])('%s', (_case, app, fields, expected) => {
  const metafields = Object.entries(fields).map(([name, value]) => {
    const [namespace = '', key = ''] = name.split('/');
    return { namespace, key, value };
  });
  const rating = metafieldRating(app, [null, ...metafields]);
  expect(rating && [rating.rating, rating.ratingCount]).toEqual(expected);
});
