/*
 * Checks how a bottom bar is sorted out, lengthened, shortened and put in a new order, as pure
 * functions on lists of keys. Bars are written as strings of keys and turned back into strings for
 * comparing. Most cases run against two offers, one without and one with the home screen 7,
 * because tabs that are not offered are kept or dropped depending on `isComplete`.
 */
import { addTab, offeredTabs, removeTab, reorderTabs, sortOutTabs } from './bottomBarTabs';

const tabs = (keys: string) => keys.split(' ').map((key) => ({ key }));
const text = (list: { key: string }[]) => list.map(({ key }) => key).join(' ');

/** "screen=7" is a home screen whose list may still be on its way; "home" is one that no shop offers. */
const bar = tabs('home cart screen=7 search account cart');
const before = offeredTabs({ hasLoyalty: false, homeScreens: [] });
const after = offeredTabs({ hasLoyalty: false, homeScreens: [{ id: 7, name: 'Start' }] });

// The second "cart" is left out both times: the first one has already taken that tab out of what
// can be added.
test.each([
  ['while the screens load', before, 'cart search account'],
  ['once they are there', after, 'cart screen=7 search account'],
])('%s a bar shows the tabs that are known', (_case, offered, shown) => {
  const sorted = sortOutTabs(bar, offered);
  expect(text(sorted.shown)).toBe(shown);
  expect(text(sorted.addable)).not.toMatch(/cart|search|account/);
});

// Five tabs are the most, three the fewest. In the third case five are in the bar but just three
// are shown, as "home" and "screen=8" are not offered, so those two give way to "orders". In the
// second case more than three are shown, so one could be removed by hand and the sixth is refused.
test.each([
  [
    'the fifth tab goes behind the others',
    'home cart search account',
    true,
    'home cart search account orders',
  ],
  ['hidden tabs count: a sixth is refused', 'home cart search account products', true, undefined],
  [
    'but they make room when nothing could be removed',
    'home cart search account screen=8',
    true,
    'cart search account orders',
  ],
  [
    'unless they may still turn out to be good',
    'home cart search account screen=8',
    false,
    undefined,
  ],
])('%s', (_case, keys, isComplete, longer) => {
  const added = addTab('orders', { bar: tabs(keys), offered: after, isComplete });
  expect(added && text(added)).toBe(longer);
});

// `reorderTabs` and `removeTab` get bare offered tabs, so the title and icon have to be looked up
// in the bar. After the removal "search" stands in `saved` alone, and adding it again finds it
// there.
test('a tab keeps its own title and icon when the bar is rewritten, also one that comes back', () => {
  const named = { key: 'search', title: 'Find', icon: 'bag' };
  const saved = [...tabs('screen=7 cart'), named];
  const change = { saved, offered: after, isComplete: true };
  const { shown } = sortOutTabs(saved, after);
  expect(reorderTabs([...shown].reverse(), { ...change, bar: saved })[0]).toEqual(named);
  expect(removeTab('cart', { ...change, bar: saved })[1]).toEqual(named);
  const bar = removeTab('search', { ...change, bar: saved });
  expect(addTab('search', { ...change, bar })).toEqual(saved);
});

// While incomplete, the one place where "search" stands, 3, is cut out, so even the second "cart"
// survives.
test.each([
  ['unknown tabs stay where they are', before, false, 'home cart screen=7 account cart'],
  ['what the shop lacks goes', after, true, 'cart screen=7 account'],
])('after a removal %s', (_case, offered, isComplete, left) => {
  expect(text(removeTab('search', { bar, offered, isComplete }))).toBe(left);
});

// While incomplete, the shown tabs stand at places 1, 3 and 4. The reversed ones are put back into
// just those places, and "home", "screen=7" and the last "cart" don't move.
test.each([
  ['unknown tabs stay where they are', before, false, 'home account screen=7 search cart cart'],
  ['what the shop lacks goes', after, true, 'account search screen=7 cart'],
])('after a new order %s', (_case, offered, isComplete, sorted) => {
  const { shown } = sortOutTabs(bar, offered);
  const reversed = [...shown].reverse();
  expect(text(reorderTabs(reversed, { bar, offered, isComplete }))).toBe(sorted);
});
