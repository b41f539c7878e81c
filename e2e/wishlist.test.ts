import assert from 'node:assert/strict';
import { test } from './browser';

test('a guest’s wishlist survives a failed upload at sign-in', async ({ page, demo }) => {
  /** What the server says to the next upload. */
  const upload = async () => {
    const isUpload = { method: 'PUT', path: 'wishlist-product' };
    const answer = await page.waitForResponse(
      (each) => each.request().method() === 'PUT' && each.url().includes(isUpload.path),
    );
    return [
      answer.status(),
      demo.requests(isUpload).at(-1)?.body?.product_ids as string[],
    ] as const;
  };
  await page.goto('/');
  await page.getByRole('switch', { name: 'Wishlist, Brass Pen' }).click();

  const plugins = [{ key: 'wishlist_require_login', status: 1, settings: {} }];
  demo.rule({ path: 'init-info', merge: { data: { plugins } } });
  demo.rule({ method: 'PUT', path: 'wishlist-product', status: 500, times: 1 });
  await page.reload();
  await page.getByRole('tab', { name: 'Wishlist' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('ada@quenlo.test');
  await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
  const [[refused, [pen]]] = await Promise.all([upload(), page.keyboard.press('Enter')]);
  assert.equal(refused, 500);

  const [[accepted, products]] = await Promise.all([upload(), page.goto('/wishlist')]);
  assert.equal(accepted, 200);
  assert.ok(pen && products.includes(pen));
  // beside what Ada had on her list before
  for (const name of ['Brass Pen', 'Wool Throw'])
    await page
      .getByRole('switch', { name: `Wishlist, ${name}`, checked: true })
      .last()
      .waitFor();
});
