import { findValueByKey } from './findValueByKey';
import { mergeDeep } from './mergeDeep';

test.each([
  [
    'records merge, lists are replaced',
    { a: { b: 1, c: 2 }, d: [1, 2] },
    { a: { b: 3 }, d: [5] },
    { a: { b: 3, c: 2 }, d: [5] },
  ],
  ['an empty value empties', { a: { b: 1 }, c: 'x' }, { a: null, c: '' }, { a: null, c: '' }],
  ['a missing record adds nothing', { a: 1 }, undefined, { a: 1 }],
  ['over nothing the second stands alone', undefined, { a: { b: 1 } }, { a: { b: 1 } }],
])('%s', (_case, first, second, merged) => {
  const before = JSON.stringify([first, second]);
  expect(mergeDeep(first, second)).toEqual(merged);
  expect(JSON.stringify([first, second])).toBe(before);
});

test('a value is found in the first record that holds its key', () => {
  const elements = {
    block_heading: { settings: {}, images: [{ collection_id: 1 }] },
    product_grid: { settings: { collection_id: 7 } },
    other: { collection_id: 8 },
  };
  expect(findValueByKey(elements, 'collection_id')).toBe(7);
  expect(findValueByKey(elements, 'limit')).toBeUndefined();
  expect(findValueByKey(undefined, 'limit')).toBeUndefined();
});
