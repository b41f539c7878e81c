// In a browser people go back through pages, not through tabs.
import { test } from './browser';

test("the browser's back button shows the pages as they were seen", async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.waitForURL('/collections');
  await page.getByRole('tab', { name: 'Wishlist' }).click();
  await page.waitForURL('/wishlist');
  await page.getByRole('button', { name: 'Menu' }).last().click();
  await page.getByRole('button', { name: 'Language and currency' }).click();
  await page.waitForURL('/setting');

  for (const address of ['/wishlist', '/collections', '/']) {
    await page.goBack();
    await page.waitForURL(address);
  }
  await page.getByRole('heading', { name: 'Stay in, slowly' }).waitFor();
});
