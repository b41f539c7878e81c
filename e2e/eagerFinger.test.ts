// Each button that sends something, pressed twice within 100 ms on a slow phone, sends it once.
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { control, Rule } from '../demo/control';
import { restockMailApp } from '../demo/data/integrations';
import { test } from './browser';
import { signInAtProgramme } from './member';

interface Button {
  /** Where the button stands, and how to get there. */
  at: string;
  open?: (page: Page) => Promise<unknown>;
  name: string | RegExp;
  sends: Rule;
}

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();
const write = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).last().fill(text);

const ofGuests: Button[] = [
  { at: '/products/brass-pen', name: 'Add to cart', sends: { operation: 'cartCreate' } },
  { at: '/products/brass-pen', name: 'Buy now', sends: { operation: 'cartCreate' } },
  {
    at: '/products/linen-shirt',
    open: async (page) => {
      await page.getByRole('radio', { name: /^XL/ }).click();
      await button(page, 'Notify me when available').click();
      await write(page, 'Email', 'ada@quenlo.test');
    },
    name: 'Notify me when available',
    sends: { path: 'request-notify' },
  },
  {
    at: '/account/recover',
    open: (page) => write(page, 'Email', 'ada@quenlo.test'),
    name: 'Send recovery link',
    sends: { operation: 'customerRecover' },
  },
];

const ofMembers: Button[] = [
  { at: '/loyalty', name: /^Get points, Subscribe/, sends: { path: 'earning/complete' } },
  {
    at: '/loyalty',
    open: (page) => button(page, /^Redeem: /).click(),
    name: 'Redeem now',
    sends: { path: 'create-discount' },
  },
  {
    at: '/account',
    open: (page) => button(page, 'Personal information').click(),
    name: 'Save',
    sends: { operation: 'customerUpdate' },
  },
  {
    at: '/account',
    open: async (page) => {
      await button(page, 'Shipping address').click();
      await button(page, 'Add address').click();
      await write(page, 'First name', 'Ada');
      await write(page, 'Last name', 'Lindholm');
      await write(page, 'City', 'Portland');
      await write(page, 'Address', '5 Quay Street');
      await write(page, 'Phone number', '5035550117');
    },
    name: 'Add address',
    sends: { operation: 'customerAddressCreate' },
  },
  {
    at: '/account',
    open: async (page) => {
      await button(page, 'Shipping address').click();
      await button(page, /^Actions .*Quay/).click();
      await button(page, 'Delete address').click();
    },
    name: 'Delete',
    sends: { operation: 'customerAddressDelete' },
  },
  {
    at: '/account',
    open: async (page) => {
      await button(page, 'Orders').click();
      await button(page, /^#/).click();
    },
    name: 'Buy again',
    sends: { operation: 'cartCreate' },
  },
  {
    at: '/notifications',
    open: (page) => button(page, /^Mark all as read/).click(),
    name: 'OK',
    sends: { path: 'update-all-read' },
  },
];

/** Both presses are on their way before the first has been drawn. */
async function pressTwice(page: Page, thing: Locator) {
  await thing.click({ trial: true }); // it has come to rest
  const { x, y, width, height } = (await thing.boundingBox())!;
  const press = () => page.mouse.click(x + width / 2, y + height / 2);
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const first = press();
  await page.waitForTimeout(80);
  await Promise.all([first, press()]);
  return () => phone.send('Emulation.setCPUThrottlingRate', { rate: 1 });
}

async function countRequests(page: Page, demo: typeof control, buttons: Button[]) {
  const counts: Record<string, number> = {};
  for (const { at, open, name, sends } of buttons) {
    await page.goto(at);
    await open?.(page);
    const before = demo.requests(sends).length;
    const rest = await pressTwice(page, button(page, name));
    await page.waitForTimeout(2500);
    await rest();
    counts[String(name)] = demo.requests(sends).length - before;
  }
  return counts;
}
const once = (buttons: Button[]) =>
  Object.fromEntries(buttons.map(({ name }) => [String(name), 1]));

test('two presses of a guest are one', { seconds: 110 }, async ({ page, demo }) => {
  demo.rule({ path: 'v1/integrations', merge: { data: [restockMailApp] } });
  assert.deepEqual(await countRequests(page, demo, ofGuests), once(ofGuests));
});

test('two presses of a member are one', { seconds: 110 }, async ({ page, demo }) => {
  await signInAtProgramme(page);
  assert.deepEqual(await countRequests(page, demo, ofMembers), once(ofMembers));
});
