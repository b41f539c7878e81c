import assert from 'node:assert/strict';
import { personByEmail } from '../demo/accounts/people';
import { memberOf } from '../demo/proxy/loyalty/members';
import { placeOf } from './atRest';
import { test } from './browser';
import { signInAtProgramme } from './member';
import { openShop } from './shopper';

const path = 'create-discount';

for (const [name, fault] of [
  ['comes 3 seconds late', { path, delay: 3000 }],
  ['gets lost though it counted', { path, acted: true, lost: true }],
] as const)
  test(`points become one code, which the cart takes, when the answer ${name}`, async ({
    page,
    demo,
  }) => {
    const button = (label: string | RegExp) => page.getByRole('button', { name: label });
    await openShop(page);
    await button('Add to cart, Glass Carafe').click();
    await button('Cart, 1').waitFor();

    await signInAtProgramme(page);
    const height = 640;
    await page.setViewportSize({ width: 360, height }); // where the sheet is taller than the screen
    await button(/^Redeem: Every 500 points/).click();
    const { rewards } = memberOf(personByEmail('ada@quenlo.test')!);
    const before = rewards.length;

    demo.rule(fault);
    await button('Spend more').click();
    const { y, ...redeem } = await placeOf(button('Redeem now'));
    assert.ok(y + redeem.height < height, `The button ends at ${y + redeem.height}`);
    await button('Redeem now').dblclick();
    await page.getByText('Points redeemed').waitFor();
    await button('Redeem now').waitFor({ state: 'detached' });
    assert.equal(rewards.length, before + 1);
    assert.equal(demo.requests({ path }).length, 1);

    await button('My rewards').click();
    await button(/^Use/).first().click();
    await page.waitForURL('/cart');
    await page.getByText('$24.00').waitFor(); // 10 less
  });
