import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { endCodes, mails } from '../demo/admin/access';
import { hosts } from '../demo/hosts';
import { test } from './browser';
import { button, listShops } from './merchant';

const dashboard = (page: Page) => page.getByRole('tab', { name: 'Dashboard' });

/** As far as the six boxes for the code. */
async function askForCode(page: Page) {
  await listShops(page, hosts.garden);
  await page.goto('/');
  await button(page, 'Dashboard').click();
  await button(page, 'Continue with email').click();
  await page.getByText('hello@moss-fern.test').waitFor();
  return page.getByRole('textbox');
}

test('a code from an e-mail: wrong, old, on a broken line, then right, then used up', async ({
  page,
  demo,
}) => {
  const field = await askForCode(page);
  const wrong = page.getByText('Wrong OTP code, please try again');
  await field.fill('000000');
  await wrong.waitFor();
  assert.equal(await field.inputValue(), '');

  endCodes();
  demo.rule({ path: 'auth/login', delay: 700, times: 1 });
  await field.fill(mails()[0]!.code);
  assert.equal(await wrong.isVisible(), false);
  await wrong.waitFor();

  await page.clock.install();
  await page.clock.fastForward(125_000);
  await button(page, 'Resend').click();
  await button(page, /^Resend \(1\d\d\)/).waitFor();
  assert.equal(demo.requests({ path: 'send-otp' }).length, 2);
  page.clock.resume();

  const { code } = mails()[0]!;
  demo.rule({ path: 'auth/login', lost: true, times: 1 });
  await field.fill(code);
  await page.getByText('Check your internet connection').waitFor();
  assert.equal(await wrong.isVisible(), false);
  await button(page, 'Try again').click();
  await dashboard(page).waitFor();

  // the sign-in is over: back leads to the list, not to the greeting
  await page.goBack();
  await button(page, 'Scan now').waitFor();
  assert.equal(await page.getByText('Great to see you').count(), 0);
  const again = await page.request.post(
    `/demo/${hosts.api}/api/mobile/admin/auth/login?shopify_domain=${hosts.garden}&otp=${code}`,
  );
  assert.equal(again.status(), 422, 'a code works once');
});

test('a greeting that finds no server offers another try', async ({ page, demo }) => {
  const field = await askForCode(page);
  demo.rule({ path: 'shops/detail', lost: true, times: 1 });
  await field.fill(mails()[0]!.code);
  await button(page, 'Try again').click();
  await dashboard(page).waitFor();
});
