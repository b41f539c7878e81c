import assert from 'node:assert/strict';
import { personByEmail } from '../demo/accounts/people';
import { playWith } from '../demo/proxy/loyalty/games/choice';
import { playedBy } from '../demo/proxy/loyalty/games/state';
import { memberOf } from '../demo/proxy/loyalty/members';
import { placeOf } from './atRest';
import { test } from './browser';

const path = 'daily-login/earn';

for (const [name, fault, template, told, [role, place]] of [
  [
    'comes 3 seconds late',
    { path, delay: 3000 },
    'legacy',
    '15% Discount Voucher earned!',
    ['heading', 'Daily check-in reward'],
  ],
  [
    'gets lost though it counted',
    { path, acted: true, lost: true },
    'template_3',
    'Claim reward',
    ['button', 'Percentage discount 15%'],
  ],
] as const)
  test(`the day is collected once when the answer ${name}`, async ({ page, demo }) => {
    playWith({ template });
    demo.rule(fault);
    await page.goto('/loyalty');
    await page.getByRole('button', { name: 'Log in now' }).click();
    await page.getByRole('textbox', { name: 'Email' }).fill('mila@quenlo.test');
    await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
    await page.keyboard.press('Enter');

    const offer = page.getByRole('dialog', { name: 'Daily Check-in' });
    const { y, height } = await placeOf(offer.getByRole('button', { name: 'Close' }));
    assert.ok(y + height < 844, `The cross lies at ${y}`);
    await offer.getByRole('button', { name: /today/i }).dblclick();
    await page.getByText(told).first().waitFor();
    if (template === 'template_3') await page.getByRole('button', { name: told }).click();
    await offer.waitFor({ state: 'detached' });
    await page.getByRole(role, { name: place }).waitFor();
    assert.equal(playedBy(memberOf(personByEmail('mila@quenlo.test')!)).days, 7);
    assert.equal(demo.requests({ path }).length, 1);
  });
