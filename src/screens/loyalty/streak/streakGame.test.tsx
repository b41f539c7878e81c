import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { translator } from '@/i18n/translator';
import { streakStanding } from '@/services/loyalty/streakStanding';
import { quickenPauses, useToasts } from '@/testing/demoCart';
import { becomeMember, memberInBooks } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import type { Rule } from '../../../../demo/control';
import { playWith } from '../../../../demo/proxy/loyalty/games/choice';
import { playedBy } from '../../../../demo/proxy/loyalty/games/state';
import { LoyaltyBaseStreakGameSection } from './LoyaltyBaseStreakGameSection';
import { nextOrderText, streakDescription, streakTitle } from './streakTexts';

quickenPauses();
const demo = useDemoShop();
const toasts = useToasts();
const earn = 'order-streak/earn';

test.each<[string, Rule[], RegExp]>([
  ['3 seconds late', [{ path: earn, delay: 3000 }], /earned 500 bonus points/],
  ['lost though it counted', [{ path: earn, acted: true, lost: true }], /check your rewards/],
])('a full streak is claimed once, its answer %s', async (_case, rules, message) => {
  await becomeMember();
  playWith({ streak: 'bonus_point' });
  playedBy(memberInBooks()).orders = 5;
  const before = memberInBooks().entries.length;
  rules.forEach(demo.rule);
  await openScreen(LoyaltyBaseStreakGameSection);
  const claim = await screen.findByText('Claim now');
  await act(async () => {
    fireEvent.press(claim);
    fireEvent.press(claim);
  });
  await screen.findByText(message);
  await screen.findByText('0/5', { includeHiddenElements: true });
  expect(memberInBooks().entries).toHaveLength(before + 1);
  expect(toasts).toEqual([]);
});

test.each<[string, Rule[]]>([
  ['', []],
  [', also while nobody knows the streak,', [{ path: 'order-streak/program', body: {} }]],
])('a claim that failed%s says so and can be repeated', async (_case, rules) => {
  await becomeMember();
  playedBy(memberInBooks()).orders = 5;
  await openScreen(LoyaltyBaseStreakGameSection);
  const claim = await screen.findByText('Claim now');
  for (const rule of [{ path: earn, status: 500 }, ...rules]) demo.rule({ ...rule, times: 1 });
  fireEvent.press(claim);
  await waitFor(() => expect(toasts).toEqual(['danger: Something went wrong! Try again']));
  fireEvent.press(await screen.findByText('Claim now'));
  await screen.findByText('Claimed successfully');
});

const gift = {
  event: 'free_product',
  reward: { settings: { freeProducts: [{ title: 'mug' }] } },
};
const points = { event: 'bonus_point', reward: { rewardValue: 50 } };
const fifty = 'Get 50 bonus points';
const byFive = 'By completing 5 orders';
const lastOrder = 'Last order to claim this prize';

test.each([
  ['a guest', false, [4, 5], points, [fifty, byFive, 'Earn 10 points on this order']],
  ['one order short', true, [4, 5], points, [fifty, byFive, lastOrder]],
  ['a full streak', true, [5, 5], gift, ['Great Job!', 'Your mug is now ready to claim.', '']],
  ['one too many', true, [6, 5], gift, ['Get a free gift', byFive, 'Earn 0 points on this order']],
  ['no target', true, [0, 0], {}, ['', 'By completing 0 orders', 'Earn 10 points on this order']],
])('%s reads what the next order brings', (_case, isSignedIn, counts, prize, texts) => {
  const [orderCount, targetOrderCount] = counts;
  const items = [{ forNThOrder: 1, metadata: { pointsPerOrder: 10 } }, prize];
  const standing = streakStanding({ streak: { orderCount, targetOrderCount }, items }, isSignedIn);
  const next = nextOrderText({
    ...standing,
    config: { status: true, type: 'fixed_amount' },
    formatCurrency: String,
  });
  const read = [streakTitle(standing), streakDescription(standing), next].map((words) =>
    words ? translator.t(`integrations:${words[0]}`, words[1]) : '',
  );
  expect(read).toEqual(texts);
});
