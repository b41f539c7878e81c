import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { placeOf } from './atRest';
import { test } from './browser';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const focused = (page: Page) => page.evaluate(() => document.activeElement?.textContent);

/** Draws a finger from a place over the screen. */
async function fingerOn(page: Page) {
  const finger = await page.context().newCDPSession(page);
  return async (x: number, y: number, right: number, down: number) => {
    const at = (part: number) => [{ x: x + right * part, y: y + down * part }];
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
    for (let part = 0.1; part <= 1; part += 0.1) {
      await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(part) });
      await page.waitForTimeout(16);
    }
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await page.waitForTimeout(500);
  };
}

test('Escape closes only what opened last, and the focus goes back to its button', async ({
  page,
}) => {
  await page.goto('/?gallery=sheets');
  await button(page, 'Modal at the bottom').press('Enter');
  await dialog(page, 'Custom range').waitFor();
  await button(page, 'Open a sheet over it').press('Enter');
  await dialog(page, 'Enter promo code').waitFor();

  await page.keyboard.press('Escape');
  await dialog(page, 'Enter promo code').waitFor({ state: 'detached' });
  assert.equal(await focused(page), 'Open a sheet over it');
  await page.keyboard.press('Escape');
  await dialog(page, 'Custom range').waitFor({ state: 'detached' });
  assert.equal(await focused(page), 'Modal at the bottom');
});

test('a sheet without motion is one all the same, and leaves', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/?gallery=sheets');
  await button(page, 'Managed sheet').click();
  await dialog(page, 'Enter promo code').waitFor();
  await page.keyboard.press('Escape');
  await dialog(page, 'Enter promo code').waitFor({ state: 'detached' });
});

test('Tab goes round in an open sheet; the page behind is out of reach', async ({ page }) => {
  await page.goto('/?gallery=sheets');
  await button(page, 'Managed sheet').click();
  const sheet = dialog(page, 'Enter promo code');
  await sheet.waitFor();
  for (let step = 0; step < 12; step += 1) {
    await page.keyboard.press('Tab');
    assert.ok(await sheet.evaluate((node) => node.contains(document.activeElement)));
  }
  const isBehind = (node: Element) => Boolean(node.closest('[inert]'));
  assert.ok(await button(page, 'Managed sheet').evaluate(isBehind));
});

test('a letter typed into the middle of a text stays there', async ({ page }) => {
  await page.goto('/?gallery=sheets');
  await button(page, 'Managed sheet').click();
  const field = page.getByRole('textbox', { name: 'Promo code' });
  await field.pressSequentially('WEME10');
  for (let step = 0; step < 4; step += 1) await field.press('ArrowLeft');
  await field.pressSequentially('LCO');
  assert.equal(await field.inputValue(), 'WELCOME10');
});

test('a field that gets the focus while its sheet is rising leaves the sheet in its place', async ({
  page,
}) => {
  await page.goto('/?gallery=sheets');
  await button(page, 'Managed sheet').click();
  const field = page.getByRole('textbox', { name: 'Promo code' });
  await field.focus();
  const { y, height } = await placeOf(button(page, 'Ask first'));
  assert.ok(y + height > 800 && y + height < 844, `It ends at ${y + height}`);
});

test('a sheet that nobody sees any more keeps no press from the page', async ({ page }) => {
  await page.clock.install();
  await page.goto('/?gallery=sheets');
  const next = await placeOf(button(page, 'Sheet around a text'));
  await button(page, 'Managed sheet').click();
  await placeOf(dialog(page, 'Enter promo code').getByRole('textbox'));
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.keyboard.press('Escape');
  await page.clock.runFor(500);
  await page.mouse.click(next.x, next.y);
  await page.clock.resume();
  await dialog(page, 'Each mug').waitFor();
});

test('a sheet shown again while it leaves comes back', async ({ page }) => {
  await page.goto('/?gallery=choices');
  const open = button(page, 'Actions');
  const reopen = await open.elementHandle();
  await open.click();
  await dialog(page, 'Upload a picture').waitFor();
  await page.keyboard.press('Escape');
  await reopen?.evaluate((node) => (node as HTMLElement).click());
  await page.waitForTimeout(600);
  await dialog(page, 'Upload a picture').waitFor();
  await button(page, 'Take a photo').click();
  await page.getByText('Photo', { exact: true }).waitFor();
});

test(
  'a finger pulls a sheet down, but scrolls what lies in it',
  { touch: true },
  async ({ page }) => {
    await page.goto('/?gallery=sheets');
    await button(page, 'Sheet with a long text').tap();
    const sheet = dialog(page, 'How it is made');
    const glazes = page.getByTestId('glazes');
    const { y } = await placeOf(glazes);

    const drag = await fingerOn(page);
    await drag(300, y + 20, -200, 12);
    assert.ok((await glazes.evaluate((row) => row.scrollLeft)) > 50, 'sideways');

    await drag(200, 700, 0, -400);
    await drag(200, 400, 0, 100);
    assert.ok(await sheet.isVisible(), 'up and down');

    await drag(200, 110, 0, 500);
    await sheet.waitFor({ state: 'detached' });
  },
);

test('a mouse that pulls a sheet by one of its rows does not choose that', async ({ page }) => {
  await page.goto('/?gallery=choices');
  await button(page, 'Actions').click();
  const row = button(page, 'Take a photo');
  const { x, y } = await placeOf(row);
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  await page.mouse.move(x + 20, y + 50, { steps: 5 });
  await page.mouse.up();
  assert.equal((await placeOf(row)).y, y, 'it springs back');
  assert.equal(await page.getByText('Photo', { exact: true }).count(), 0);
});

test('a press counts after marked text was dragged away in a sheet', async ({ page }) => {
  await page.goto('/?gallery=sheets');
  await button(page, 'Managed sheet').click();
  const field = page.getByRole('textbox', { name: 'Promo code' });
  await field.fill('WELCOME10');
  const { x, y, height } = await placeOf(field);
  await page.mouse.dblclick(x + 40, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + 40, y - 60, { steps: 5 });
  await page.mouse.up();
  await button(page, 'Ask first').click();
  await page.getByRole('heading', { name: 'Remove items from cart?' }).waitFor();
});

test('a long modal stays while it is scrolled back up', { touch: true }, async ({ page }) => {
  await page.goto('/?gallery=sheets');
  await button(page, 'Modal with a long text').tap();
  const panel = dialog(page, 'Each mug');
  await placeOf(panel);
  const drag = await fingerOn(page);
  await drag(200, 600, 0, -400);
  await drag(200, 300, 0, 500);
  assert.ok(await panel.isVisible());
  await drag(200, 300, 0, 500);
  await panel.waitFor({ state: 'detached' });
});

test('what a modal draws over its edges shows, and can be pressed', async ({ page }) => {
  await page.goto('/?gallery=sheets');
  await button(page, 'Modal that draws over its edges').click();
  await button(page, 'Check in').click();
  await page.getByTestId('ToastItem').click();
  await button(page, 'Leave').click();
  await dialog(page, 'Each mug').waitFor({ state: 'detached' });
});

test('a sheet without snap points is as tall as the text in it', async ({ page }) => {
  await page.goto('/?gallery=sheets');
  await button(page, 'Sheet around a text').click();
  const { y, height } = await placeOf(dialog(page, 'Each mug').getByText('Each mug'));
  assert.ok(y > 600 && y + height < 845, `It stands at ${y}`);
});

test('Escape answers an alert with Cancel and leaves the sheet under it open', async ({ page }) => {
  await page.goto('/?gallery=choices');
  await button(page, 'Actions').click();
  await button(page, 'Log out first').click();
  await page.getByRole('alertdialog', { name: 'Log out?' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Stayed').waitFor();
  assert.ok(await dialog(page, 'Upload a picture').isVisible());
});

test('only a saved colour is handed over', async ({ page }) => {
  await page.goto('/?gallery=choices');
  const enter = async (color: string, answer: string) => {
    await button(page, 'Edit #0B74E5').click();
    await page.getByRole('textbox', { name: 'HEX' }).fill(color);
    await button(page, answer).click();
  };
  await enter('#ff8800', 'Cancel');
  await page.getByText('Button colour #0B74E5').waitFor();
  await enter('#00aa56', 'Save');
  await page.getByText('Button colour #00aa56').waitFor();
});
