/** @jest-environment node */
import { customerByToken, personByEmail, signIn } from './accounts/people';
import { control } from './control';
import { proxyToken } from './data/shop';
import { hosts } from './hosts';
import { playWith } from './proxy/loyalty/games/choice';
import { productBy } from './storefront/lookup';
import { openShop } from './testing/shop';

let shop: Awaited<ReturnType<typeof openShop>>;
beforeAll(async () => {
  shop = await openShop();
});
afterAll(() => shop.close());
beforeEach(() => control.reset());

const numberOf = (email: string) => personByEmail(email)!.id.split('/').at(-1)!;

/** Asks the loyalty app as the shop's app does. */
const loyalty = async (method: string, path: string, query: object = {}, body?: object) => {
  const address = `${hosts.proxy}/api/loyalty/v2/vellmark/${path}`;
  const search = new URLSearchParams(query as Record<string, string>);
  const headers = { authorization: `Bearer ${proxyToken}` };
  return (await shop.send(method, `${address}?${search}`, body, headers)).body;
};
const read = async (path: string, query: object) => (await loyalty('GET', path, query)).data;

const standing = async (email: string, refCode = '') => {
  const id = numberOf(email);
  const info = await read('customer/info', { id, refCode });
  const history = await read('customer/histories', { id: info.id, perPage: 500 });
  const rewards = await read('customer/rewards', { id, perPage: 500 });
  const tier = await read('customer/vip-tier/info', { id });
  return { ...info, history: history.items, rewards: rewards.items, tier: tier.current.title };
};

/** Puts goods into a cart, types the codes and pays; tells which codes the cart took. */
const buy = async (email: string, handle: string, discountCodes: string[] = []) => {
  const customerAccessToken = signIn(personByEmail(email)!, 'storefront');
  expect(customerByToken(customerAccessToken)).toBeDefined();
  const lines = [{ merchandiseId: productBy({ handle })!.variants[0]!.id, quantity: 1 }];
  const input = { lines, discountCodes, buyerIdentity: { customerAccessToken } };
  const { cart } = (await shop.ask('storefront', 'cartCreate', { input })).data.cartCreate;
  const address = cart.checkoutUrl.replace(/.*\/cart\/c\//, `${hosts.shop}/checkouts/cn/`);
  expect((await shop.send('POST', address)).status).toBe(200);
  const taken = cart.discountCodes.map((code: any) => code.applicable);
  return { taken, total: Number(cart.cost.totalAmount.amount) };
};

const sum = (history: any[]) => history.reduce((points, { amount }) => points + amount, 0);

test('an order brings points and a higher tier, whose reward the cart takes once', async () => {
  const before = await standing('ada@quenlo.test');
  expect(before).toMatchObject({ tier: 'Sprout', points: sum(before.history) });

  const { total } = await buy('ada@quenlo.test', 'wool-throw');
  const after = await standing('ada@quenlo.test');
  const order = after.history.find(({ event }: any) => event === 'complete_order_paid');
  const { orderStreakBonusPoints, vipBonusPoints } = order.data;
  expect(order.amount).toBe(total * 5 + vipBonusPoints + orderStreakBonusPoints);
  expect(after).toMatchObject({ tier: 'Sapling', points: before.points + order.amount + 250 });

  const gift = after.rewards.find(({ title }: any) => title === '$15 off').code;
  expect((await buy('ada@quenlo.test', 'wool-throw', [gift])).total).toBe(total - 15);
  expect((await buy('ada@quenlo.test', 'wool-throw', [gift])).taken).toEqual([false]);
  const { rewards } = await standing('ada@quenlo.test');
  expect(rewards.find(({ code }: any) => code === gift).isUsed).toBe(true);
});

test('a rule gives its points once', async () => {
  const id = numberOf('grace@quenlo.test');
  const before = await standing('grace@quenlo.test');
  const follow = { type: 'social', data: { earningId: 10, event: 'follow_instagram' } };
  const first = await loyalty('POST', 'customer/earning/complete', { id }, follow);
  const second = await loyalty('POST', 'customer/earning/complete', { id }, follow);
  expect([first.data, second.status]).toEqual([{ points: 50 }, false]);
  expect((await standing('grace@quenlo.test')).points).toBe(before.points + 50);
});

test.each([
  ['by steps', { redemptionId: '1', spendingValue: 1000 }, 1000, 10],
  ['at its own price', { redemptionId: '5', spendingValue: 1, rewardValue: 90 }, 600, 0],
  ['not between two steps', { redemptionId: '1', spendingValue: 750 }, 0, 0],
  ['not beyond the balance', { redemptionId: '1', spendingValue: 5000 }, 0, 0],
])('points buy a code: %s', async (_case, wish, price, off) => {
  const id = numberOf('ada@quenlo.test');
  const before = await standing('ada@quenlo.test');
  const answer = await loyalty('POST', 'customer/redemption/create-discount', { id }, wish);
  expect(answer.status).toBe(price > 0);
  const after = await standing('ada@quenlo.test');
  expect([before.points - after.points, sum(after.history)]).toEqual([price, after.points]);
  expect(after.rewards).toHaveLength(before.rewards.length + (price ? 1 : 0));
  if (!off) return;
  const { total, taken } = await buy('ada@quenlo.test', 'wool-throw', [after.rewards[0].code]);
  expect([taken, total]).toEqual([[true], 120 - off]);
});

test('an invitation gives the friend a code, and points to who sent it after the first order', async () => {
  const { points, referralCode } = await standing('ada@quenlo.test');
  const sender = await read('shop/settings', { refCode: referralCode });
  expect(sender.referralCustomer).toEqual({ firstName: 'Ada', lastName: 'Lindholm' });

  await standing('grace@quenlo.test', referralCode);
  const { rewards } = await standing('grace@quenlo.test', referralCode);
  const gifts = rewards.filter(({ title }: any) => title === '$10 from a friend');
  expect(gifts).toHaveLength(1);
  const { total } = await buy('grace@quenlo.test', 'wool-throw', [gifts[0].code]);
  expect(total).toBe(110);
  await buy('grace@quenlo.test', 'wool-throw');
  expect((await standing('ada@quenlo.test')).points).toBe(points + 500);
});

test('games give what they show, and once', async () => {
  const id = numberOf('nora@quenlo.test');
  const play = (game: string, by = id) => loyalty('POST', `gamify/${game}/earn`, { id: by });
  playWith({ wheel: 3, stopsAt: 2 });
  const { items, turns } = await read('gamify/spin-wheel/program', { id });
  const before = await standing('nora@quenlo.test');
  expect([items.length, (await play('spin-wheel')).data]).toEqual([
    3,
    { points: 50, result: items[2].id },
  ]);
  expect((await read('gamify/spin-wheel/program', { id })).turns).toBe(turns - 1);
  expect((await standing('nora@quenlo.test')).points).toBe(before.points + 50);

  for (const [game, email, type] of [
    ['daily-login', 'mila@quenlo.test', 'percentage_discount'], // it is the last day of the cycle
    ['order-streak', 'nora@quenlo.test', 'free_product'],
  ] as const) {
    const { data } = await play(game, numberOf(email));
    expect(data.reward.type).toBe(type);
    const { taken } = await buy(email, 'soy-candle', [data.reward.code]);
    expect([game, taken, (await play(game, numberOf(email))).status]).toEqual([
      game,
      [true],
      false,
    ]);
  }
});
