import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { atRest, placeOf } from './atRest';
import { test } from './browser';
import { crookedTexts, enlarge } from './largeText';
import { signInAtProgramme } from './member';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** Long words on a small phone: what each screen has, and how people come there. */
const screens: Record<string, [address: string, press: (string | RegExp)[], text: string]> = {
  'the loyalty home': ['/loyalty', [], 'Treueprogramm'],
  'the rewards': ['/loyalty', ['Meine Prämien'], 'Code kopieren'],
  'the orders': ['/orders', [], 'Noch nicht verschickt'],
  'the home screen': ['/', [], 'Frisch aus der Werkstatt'],
  'the reviews': ['/products/linen-shirt', [/^Alle ansehen \(/], 'Bewertung schreiben'],
  'a new review': ['/products/linen-shirt', [/^Alle ansehen \(/, 'Bewertung schreiben'], 'Senden'],
  'the assistant': ['/', ['Mit KI suchen', 'Neustart'], '📦 Was ist neu im Shop?'],
};

test('texts of twice the size stay on a narrow screen, each in its place', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await signInAtProgramme(page, 'nora@quenlo.test', 'Nora Yılmaz');
  await page.goto('/setting');
  await button(page, 'Language').click();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await page.getByText('Sprache').first().waitFor();

  for (const [name, [address, presses, text]] of Object.entries(screens)) {
    await page.goto(address);
    for (const each of presses) await button(page, each).click();
    await placeOf(page.getByText(text, { exact: true }).filter({ visible: true }).first());
    await enlarge(page);
    const faults = await atRest(page, () => crookedTexts(page));
    const floating = '"Mit KI suchen" lie on'; // that button lies over whatever is there
    assert.deepEqual(
      faults.filter((fault) => !fault.includes(floating)),
      [],
      name,
    );
  }
});

test('where little of the screen is left, a promo code can still be entered', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Add to cart, Brass Pen').click();
  await button(page, 'Cart, 1').click();
  await button(page, 'View details').click();
  await page.setViewportSize({ width: 320, height: 300 });
  await button(page, 'Enter promo code').click({ timeout: 10_000 });
  await page.getByRole('heading', { name: 'My rewards' }).waitFor();
});
