import { queryClient } from '@/services/clients/queryClient';
import { quickenPauses, useToasts } from '@/testing/demoCart';
import { becomeMember, memberInBooks } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import type { Rule } from '../../../demo/control';
import { playWith } from '../../../demo/proxy/loyalty/games/choice';
import { playedBy } from '../../../demo/proxy/loyalty/games/state';
import { loyaltyQueryService } from './loyaltyQueryService';
import { drawPrize } from './spinWheel';

quickenPauses();
const demo = useDemoShop();
const toasts = useToasts();

const earn = 'spin-wheel/earn';
const program = 'spin-wheel/program';
const lost =
  'toast: Your spin counted, but its result got lost on the way. Whatever you won is in the list below.';
let customerId = '';

const turnsInBooks = () => playedBy(memberInBooks()).turns;
const turnsShown = () =>
  queryClient.getQueryData(loyaltyQueryService.getLoyaltySpinWheelData({ customerId }).queryKey)
    ?.data.data.turns;

beforeEach(async () => {
  customerId = await becomeMember();
  playWith({ stopsAt: 2 });
  playedBy(memberInBooks()).turns = 3;
  await queryClient.fetchQuery(loyaltyQueryService.getLoyaltySpinWheelData({ customerId }));
});

test.each<[string, Rule[], unknown[], string[]]>([
  ['a slow answer', [{ path: earn, delay: 3000 }], [50], []],
  [
    'an answer lost though it counted',
    [{ path: earn, acted: true, lost: true }],
    [undefined],
    [lost],
  ],
  ['an error though it counted', [{ path: earn, acted: true, status: 500 }], [undefined], [lost]],
  [
    'an error before anything happened',
    [{ path: earn, status: 500, times: 1 }],
    [undefined, 50],
    [],
  ],
  [
    'a lost answer and a wheel that can’t be read either',
    [
      { path: earn, acted: true, lost: true, times: 1 },
      { path: program, status: 500, times: 1 },
    ],
    [undefined, undefined],
    [lost],
  ],
])('%s leads to one spin, however often it is pressed', async (_case, rules, points, messages) => {
  rules.forEach(demo.rule);
  for (const expected of points) {
    const [gain, second] = await Promise.all([drawPrize(), drawPrize()]);
    expect([gain?.points, second]).toEqual([expected, undefined]);
  }
  expect(toasts).toEqual(messages);
  expect([turnsInBooks(), turnsShown()]).toEqual([2, 2]);
});

test('spins that somebody used up on another phone are gone here, too', async () => {
  playedBy(memberInBooks()).turns = 0;
  expect(await drawPrize()).toBeUndefined();
  await queryClient.refetchQueries({ queryKey: ['loyalty', 'spinWheel'], type: 'all' });
  expect(turnsShown()).toBe(0);
  await drawPrize();
  expect(toasts).toEqual(['toast: Come back later']);
  expect(demo.requests({ path: earn })).toHaveLength(1);
});
