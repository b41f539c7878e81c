import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { personByEmail } from '../demo/accounts/people';
import { pointsOf } from '../demo/proxy/loyalty/books';
import { memberOf } from '../demo/proxy/loyalty/members';
import { test } from './browser';
import { signInAtProgramme } from './member';
import { closeSurvey, openShop } from './shopper';

const books = () => memberOf(personByEmail('nell@quenlo.test')!);

/** Waits until the screen has the balance of the books, which must be this one. */
async function showsBalance(page: Page, points: number) {
  const balance = page.getByRole('button', { name: /^Point balance/ });
  await balance.filter({ hasText: points.toLocaleString('en') }).waitFor();
  assert.equal(pointsOf(books()), points);
}

test('a guest joins, earns points, reads of them and buys with a reward; the books say the same, also after a lost answer', async ({
  page,
  demo,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await openShop(page);
  await button('Add to cart, Glass Carafe').click();
  await button('Cart, 1').waitFor();

  await page.goto('/loyalty');
  await button(/^Get points, Create an account/).click();
  await field('First name').fill('Nell');
  await field('Last name').fill('Ash');
  await field('Email').fill('nell@quenlo.test');
  await field('Password').fill('demo1234');
  await button('Register').click();
  await showsBalance(page, 110); // the first day of the check-in is in it

  const earn = { path: 'customer/earning/complete' };
  demo.rule({ ...earn, acted: true, lost: true, times: 1 });
  await button('View all, Earn points').click();
  await button(/^Get points, Subscribe/).click();
  await button(/^Get points, Subscribe/).waitFor({ state: 'detached' }); // it has counted
  await button(/^Get points, Allow mobile/).click();
  await page.getByText('points earned successfully').waitFor();
  await button(/^Get points, Complete profile/).click();
  await page.getByRole('heading', { name: 'Personal information' }).waitFor();
  assert.equal(demo.requests(earn).length, 3);

  await page.goto('/loyalty');
  await showsBalance(page, 295);
  await button('View all, History').click();
  await page.getByText('Subscribe to newsletter').last().waitFor();
  const amounts = await page
    .getByText(/^[+-][\d,]+$/)
    .filter({ visible: true })
    .allInnerTexts();
  assert.deepEqual(amounts.map(Number).toSorted(), [10, 100, 50, 60, 75]);

  await page.goto('/cart');
  await button('View details').click();
  await button('Enter promo code').click();
  await page.getByRole('checkbox').first().check();
  await button('Apply').click();
  await page.getByText('Promo code applied').waitFor();
  await button('Check out').click();
  const checkout = page.frameLocator('iframe[title=Checkout]');
  await checkout.getByLabel('Address').fill('18 Mill Road, Portland');
  await checkout.getByRole('button', { name: 'Pay now' }).click();
  await checkout.getByRole('heading', { name: 'Thank you!' }).waitFor();
  await closeSurvey(page);

  // $34 less 10 % at 5 points a dollar, and those of a streak's first order
  await page.goto('/loyalty');
  await showsBalance(page, 295 + 153 + 20);
  await button('My rewards').click();
  await page.getByText(/^Shop more, earn/).waitFor();
});

const parts = {
  tiers: /to achieve Sapling tier/,
  wheel: 'Spin to win',
  streak: 'By completing 5 orders',
  checkIn: /^daily check-in$/i,
  friends: /^Invite your friends/,
};
type Part = keyof typeof parts;

test('of every loyalty app the home shows what it has, and nothing of what it lacks', async ({
  page,
  demo,
}) => {
  await signInAtProgramme(page);
  const nothing = { gamify: null, pointBranding: null, referral: null, widget: null };
  for (const [app_code, settings, has] of [
    ['vellmark', {}, ['tiers', 'wheel', 'streak', 'checkIn', 'friends']],
    ['bon', {}, ['tiers', 'wheel', 'streak']],
    ['joy', { gamify: { spinWheel: false } }, ['tiers', 'streak']],
    ['growave_loyalty', { tierEnabled: false, gamify: { orderStreak: false } }, ['wheel']],
    ['yotpo_loyalty', { ...nothing, tierEnabled: false, referralEnabled: false }, []],
  ] as [string, object, Part[]][]) {
    const data = [{ app_code, category: { type: 'loyalty_reward' } }];
    demo.rule({ path: 'v1/integrations', merge: { data } });
    demo.rule({ path: 'shop/settings', merge: { data: settings } });
    if (!has.includes('tiers')) demo.rule({ path: 'vip-tier/info', status: 404 });
    await page.goto('/loyalty');
    for (const part of has) await page.getByText(parts[part]).first().waitFor();
    for (const heading of ['Redeem', 'History', 'Earn points'])
      await page.getByRole('heading', { name: heading }).waitFor();
    await page.waitForLoadState('networkidle');
    const shown = Object.keys(parts) as Part[];
    const counts = await Promise.all(shown.map((part) => page.getByText(parts[part]).count()));
    assert.deepEqual([app_code, ...shown.filter((_, index) => counts[index])], [app_code, ...has]);
  }
});

test('what never answers takes nothing else off the home', async ({ page, demo }) => {
  await signInAtProgramme(page);
  const all = {
    ...parts,
    member: 'Ada Lindholm',
    redeem: /^Every 500 points/,
    history: /^Redeemed: Free/,
    earning: 'Review a product',
  };
  for (const [path, ...own] of [
    ['customer/info', 'history'],
    ['vip-tier/info', 'tiers'],
    ['redemption/list', 'redeem'],
    ['customer/histories', 'history'],
    ['earning/list', 'earning'],
    ['daily-login/program', 'checkIn'],
    ['order-streak/program', 'streak'],
    ['referral/rewards', 'friends'],
  ]) {
    demo.rule({ path, silent: true });
    await page.goto('/loyalty');
    for (const [part, text] of Object.entries(all))
      if (!own.includes(part)) await page.getByText(text).first().waitFor();
    demo.rule({ path }); // answers again
  }
});
