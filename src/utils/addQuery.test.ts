import { addQuery } from './addQuery';

test.each([
  [
    'the first value',
    'https://s.test/c',
    { 'a[b]': 'Ä 1' },
    'https://s.test/c?a%5Bb%5D=%C3%84%201',
  ],
  [
    'beside others',
    'https://s.test/c?key=1#pay',
    { on: 'true' },
    'https://s.test/c?key=1&on=true#pay',
  ],
  [
    'in place of an older one',
    'https://s.test/c?on=no&key=1',
    { on: 'yes' },
    'https://s.test/c?key=1&on=yes',
  ],
  ['nothing', 'https://s.test/c', { city: undefined }, 'https://s.test/c'],
])('adds %s', (_case, address, values, result) => {
  expect(addQuery(address, values)).toBe(result);
});
