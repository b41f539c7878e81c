// A talk with the shop's assistant, whose answers arrive in pieces.
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { placeOf } from './atRest';
import { test } from './browser';

const field = (page: Page) => page.getByRole('textbox', { name: /shopping help/ });
const openAssistant = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Search with AI' }).click();
  await page.getByText('What are you looking for?').waitFor();
};
const ask = async (page: Page, question: string) => {
  await field(page).fill(question);
  await page.getByRole('button', { name: 'Send' }).click(); // once the answer before has ended
};

test('three questions, a photo, something for the cart, a broken stream and a new start', async ({
  page,
  demo,
}) => {
  await openAssistant(page);
  await ask(page, 'A mug under 20 dollars');
  await page.getByText('Working on it').waitFor();
  await page.getByRole('button', { name: 'Add to cart, Ceramic Mug' }).click();
  await page.getByTestId('AddToCartButton').click(); // it has several colors
  await page.getByText('is in your cart').waitFor();
  await page.getByRole('button', { name: 'What goes with it?' }).click();
  await page.getByText('These get on well with it.').waitFor();

  demo.rule({ path: 'uploads/image', status: 500, times: 1 });
  const picker = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add a photo' }).click();
  await (await picker).setFiles('assets/icon.png');
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByText('The photo was not uploaded.').waitFor();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Remove the photo' }).waitFor();
  await page.getByText('The photo was not uploaded.').waitFor({ state: 'detached' });
  await ask(page, 'Something like this');
  await page.getByText('These come closest to it.').waitFor();

  await ask(page, 'Do your lamps like thunder?');
  const whole = /^Thunder does no harm .* in time\. After that there is candlelight\.$/;
  await page.getByText(whole).waitFor();

  const said = [
    'A mug under 20 dollars',
    /is in your cart/,
    'What goes with it?',
    'These get on well with it.',
    'Something like this',
    'Do your lamps like thunder?',
    whole,
  ];
  const checkAll = async () => {
    for (const text of said) {
      await page.getByText(text).waitFor();
      assert.equal(await page.getByText(text).count(), 1, String(text));
    }
  };
  await checkAll();
  await openAssistant(page);
  await checkAll();
  await ask(page, 'How do I return things?');
  await page.getByText('30 days').waitFor();
});

test('who reads further up is not disturbed while an answer arrives', async ({ page }) => {
  await openAssistant(page);
  await ask(page, 'Shirts');
  await page.getByRole('button', { name: /^Linen Shirt/ }).waitFor();
  await ask(page, 'Mugs');
  await page.getByRole('button', { name: /^Ceramic Mug/ }).waitFor();
  await ask(page, 'Do your lamps like thunder?');
  await page.getByText(/^Thunder/).waitFor();
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, -300);
  const question = page.getByText('Mugs', { exact: true });
  const before = await placeOf(question);
  assert.ok(before.y > 0);
  await page.getByText(/^Thunder .* candlelight/).waitFor();
  const moved = (await placeOf(question)).y - before.y;
  assert.ok(Math.abs(moved) < 1, `It moved by ${moved}`);
});
