import { tierStanding } from './tierStanding';

const gold = { title: 'Gold', value: 500 };

test.each([
  ['on the way', 150, [gold], { next: gold, remaining: 350, progress: 0.3 }],
  ['past the threshold, not yet promoted', 600, [gold], { next: gold, remaining: 0, progress: 1 }],
  ['one short of it', 499, [gold], { next: gold, remaining: 1, progress: 0.998 }],
  ['at the top', 600, [], { next: undefined, progress: 1 }],
  ['below a tier without a threshold', 600, [{ title: 'Gold' }], { next: undefined, progress: 1 }],
])('a member %s', (_case, currentValue, next, standing) => {
  expect(tierStanding({ current: { currentValue }, next })).toMatchObject(standing);
});
