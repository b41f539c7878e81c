import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { ownerOf, signInText } from '../demo/admin/access';
import { control, type Seen } from '../demo/control';
import type { Domain } from '../demo/data/shops';
import { hosts } from '../demo/hosts';
import { showToCamera } from './camera';
import {
  button,
  choosePicture,
  codeOf,
  leavePreview,
  openTab,
  says,
  withoutNews,
} from './merchant';
import { pause } from './pause';

/** Two shops with two themes each, by the numbers of the themes, and what tells that one of them is shown. */
const themes = {
  1: { shop: hosts.shop, name: 'Linden & Loft', goods: 'Stay in, slowly', product: 'Linen Shirt' },
  2: { shop: hosts.shop, name: 'Linden & Loft', goods: 'Stay in, slowly', product: 'Linen Shirt' },
  21: { shop: hosts.garden, name: 'Moss & Fern', goods: 'Windowsill Fig', product: 'Mud Boots' },
} satisfies Record<number, { shop: Domain; name: string; goods: string; product: string }>;
type Theme = keyof typeof themes;

const openList = (page: Page, from: Theme) => button(page, themes[from].name).click();

/** What a merchant can do, and where that leads. `at` is the theme that they see before, `to` the one after. */
const steps = {
  async scan(page: Page, at: Theme, to: Theme) {
    await openList(page, at);
    await button(page, 'Scan now').click();
    await choosePicture(page, codeOf(signInText(themes[to].shop, to)));
    await says(page, themes[to].goods);
    assert.equal(await page.getByText('at night').count(), to === 2 ? 1 : 0);
  },
  async preview(page: Page, at: Theme) {
    await button(page, 'Preview').click();
    await says(page, themes[at].goods);
    assert.equal(await page.getByText('at night').count(), at === 2 ? 1 : 0);
  },
  /** Puts something into the cart of the first shop. */
  async buy(page: Page) {
    await button(page, /^Brass Pen/).click();
    await button(page, 'Add to cart').click();
    await page.getByTestId('ToastItem').waitFor();
    await page.goBack();
    await says(page, themes[1].goods);
  },
  /** From the shop to the list that lies over the tabs, and from there to them. */
  async back(page: Page) {
    await page.waitForTimeout(500); // the browser still takes the camera out of its history
    await page.goBack();
    await button(page, 'Close').click();
    await says(page, 'Preview');
  },
  /** From the shop to the tabs. */
  async return(page: Page) {
    await page.goBack();
    await says(page, 'Preview');
  },
  async exit(page: Page) {
    await leavePreview(page);
    await says(page, 'Preview');
  },
  async switch(page: Page, at: Theme, to: Theme) {
    await openList(page, at);
    await button(page, themes[to].name).click();
    await button(page, 'Scan now').waitFor({ state: 'detached' });
    await says(page, themes[to].name);
  },
  /** Lets an entry of the side menu lead to a product, looks at the shop with it, and saves it. */
  async edit(page: Page, at: Theme) {
    await page.getByRole('tab', { name: 'Edit app' }).click();
    await pause(page);
    await button(page, /^Navigation/).click();
    await pause(page);
    await button(page, /^Side menu/).click();
    await button(page, /^Edit: /)
      .first()
      .click();
    await page.getByRole('radio', { name: 'Product', exact: true }).click();
    await page.getByRole('radio', { name: themes[at].product }).click();
    await button(page, 'Done').click();
    await button(page, 'Preview').click();
    await says(page, themes[at].goods);
    await button(page, 'Actions').click();
    await button(page, 'Exit preview mode').click();
    await button(page, 'Save').click();
    await says(page, 'Settings saved');
    for (const there of ['Helps customers', 'Make some changes']) {
      await page.goBack();
      await says(page, there);
    }
    await page.getByRole('tab', { name: 'Dashboard' }).click();
  },
};

/** Requests that name another shop or theme than those on display, or carry another shop's token. */
const strangers = (requests: Seen[], shown: Theme[]) =>
  requests.filter(({ shop, token, query: { theme_id } }) => {
    if (!shop) return false;
    const isShown = shown.some(
      (theme) => themes[theme].shop === shop && (!theme_id || Number(theme_id) === theme),
    );
    return !isShown || (ownerOf(token) ?? shop) !== shop;
  });

export type Step = [keyof typeof steps] | ['scan' | 'switch', Theme];

/** Walks through shops and themes. Whatever is asked for or saved on the way belongs to what the merchant sees. */
export async function walk(page: Page, way: Step[], delay = 0) {
  control.rule({ host: hosts.api, delay });
  control.rule({ host: hosts.shop, delay });
  control.rule({ host: hosts.garden, delay });
  withoutNews();
  await showToCamera(page);
  await openTab(page, 'Dashboard', hosts.shop, hosts.garden);
  let own: Theme = 1; // of the tabs
  let shown: Theme = 1; // what the merchant looks at
  let earlier: Theme = 1; // a browser sends six requests at a time: on a slow line some still wait for their turn
  for (const [step, theme] of way) {
    const to: Theme = theme ?? own;
    const before = control.requests().length;
    await steps[step](page, shown, to);
    if (step === 'switch') own = to;
    const next: Theme = step === 'scan' ? to : own;
    const asked = control.requests().slice(before);
    assert.deepEqual(strangers(asked, [delay ? earlier : shown, shown, next]), [], `${step} ${to}`);
    for (const { shop, query } of asked.filter(({ method }) => method === 'PUT'))
      assert.deepEqual([shop, Number(query.theme_id ?? own)], [themes[own].shop, own]);
    const carts = asked.filter(({ operation }) => operation?.startsWith('cart'));
    assert.ok(
      carts.every(({ shop }) => shop === hosts.shop),
      'no other shop gets the cart',
    );
    earlier = shown;
    shown = next;
  }
}
