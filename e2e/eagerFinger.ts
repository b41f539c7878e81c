// Each button that sends something, pressed twice within 100 ms on a slow phone, sends it once.
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { control, Rule } from '../demo/control';

export interface Button {
  /** Where the button stands, and how to get there. */
  at: string;
  open?: (page: Page) => Promise<unknown>;
  name: string | RegExp;
  sends: Rule;
}

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();
export const write = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).last().fill(text);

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

/** Presses each button twice, and looks how often it has sent something. */
export async function pressEachTwice(page: Page, demo: typeof control, buttons: Button[]) {
  const counts: Record<string, number> = {};
  for (const { at, open, name, sends } of buttons) {
    await page.goto(at);
    await open?.(page);
    const before = demo.requests(sends).length;
    demo.rule({ ...sends, delay: 300 }); // no line is quicker
    const rest = await pressTwice(page, button(page, name));
    const count = () => demo.requests(sends).length - before;
    for (let tries = 0; tries < 100 && count() === 0; tries += 1) await page.waitForTimeout(100);
    await page.waitForTimeout(1000); // a second one would follow by now
    await rest();
    counts[String(name)] = count();
  }
  const once = buttons.map(({ name }) => [String(name), 1]);
  assert.deepEqual(counts, Object.fromEntries(once));
}
