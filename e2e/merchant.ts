import type { Page } from 'playwright-core';
import { control } from '../demo/control';
import { newToken, signInText } from '../demo/admin/access';
import { codePicture } from '../demo/admin/page';
import { isShop, shops, type Domain } from '../demo/data/shops';
import { hosts } from '../demo/hosts';

/** The web admin's sign-in code for a shop as a picture, or any other text as one. */
export const codeOf = (text: string) => codePicture(isShop(text) ? signInText(text) : text);
const bytesOf = (address: string) => Buffer.from(address.split(',')[1]!, 'base64');

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

/** Waits for a text. Pages that lie below may hold it as well, unseen. */
export const says = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

/** Chooses a picture on the page with the camera. */
export async function choosePicture(page: Page, address: string) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Select from library').click();
  const buffer = bytesOf(address);
  await (await chooser).setFiles({ name: 'code.gif', mimeType: 'image/gif', buffer });
}

/** Quenlo has no news for merchants: they would lie over the shop. */
export const withoutNews = () =>
  control.rule({ path: 'news/highlight', body: { status: true, data: null } });

/** From the preview of a shop to where the merchant came from. */
export async function leavePreview(page: Page) {
  await button(page, /menu/i).first().click();
  await button(page, 'Exit preview mode').click();
}

/** Shops that the device has shown before; nobody is signed in to them. */
export const listShops = (page: Page, ...domains: Domain[]) =>
  page.addInitScript(
    (previewList) => {
      const key = 'mmkv.default\\shopPreview';
      const state = { shopPreview: null, previewList };
      if (!localStorage.getItem(key)) localStorage.setItem(key, JSON.stringify({ state }));
    },
    domains.map((shopDomain) => ({
      shopDomain,
      shopName: shops[shopDomain].name,
      themeId: null,
      mode: 'preview',
    })),
  );

/** Opens one of the admin tabs as a merchant who signed in earlier, to the first of these shops. */
export async function openTab(page: Page, name: string, ...domains: Domain[]) {
  const signedIn = (domains.length ? domains : [hosts.shop]).map((shopDomain) => ({
    shopDomain,
    shopName: shops[shopDomain].name,
    themeId: null,
    mode: 'preview',
    accessToken: newToken(shopDomain),
  }));
  await page.addInitScript((previewList) => {
    const state = { shopPreview: null, previewList };
    localStorage.setItem('mmkv.default\\shopPreview', JSON.stringify({ state }));
  }, signedIn);
  await page.goto('/');
  await button(page, 'Edit').first().click();
  await page.getByRole('tab', { name }).click();
}
