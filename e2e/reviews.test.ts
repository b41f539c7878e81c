import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { control } from '../demo/control';
import { test } from './browser';

const sent = (demo: typeof control) =>
  demo.requests({ method: 'POST', path: 'judgeme/reviews' }).map(({ body }) => body);

/** Until then the words stand in the form's own field. */
const closed = (page: Page) =>
  page.getByPlaceholder('Enter description...').waitFor({ state: 'detached' });

/** From the product's page to the form, with two photos of which the first is not taken at once. */
async function write(page: Page, demo: typeof control, trouble: object) {
  await page.getByText(/^View all \(/).click();
  await page.getByRole('button', { name: 'Write a review' }).click();
  demo.rule({ path: 'uploads/image', times: 1, ...trouble });
  await page.getByRole('button', { name: 'Add photo' }).click();
  const picker = page.waitForEvent('filechooser');
  await page.getByText('Upload', { exact: true }).click();
  await (await picker).setFiles(['assets/icon.png', 'demo/pictures/shop/icon.webp']);
  await page.getByRole('button', { name: 'Upload again' }).click();
  await page.getByRole('button', { name: 'Upload again' }).waitFor({ state: 'detached' });

  await page.getByRole('radio', { name: '4 / 5' }).click();
  await page.getByPlaceholder('Enter title...').fill('Holds a lot');
  await page.getByPlaceholder('Enter description...').fill('Two cups of tea, to be exact.');
  await page.getByRole('button', { name: 'Send' }).click();
}

test('a guest’s review arrives once, with both photos, though one had to be sent again', async ({
  page,
  demo,
}) => {
  await page.goto('/products/ceramic-mug');
  await write(page, demo, { status: 500 });
  await page.getByRole('button', { name: 'Send as guest' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Ida');
  const send = page.getByRole('dialog').getByRole('button', { name: 'Send', exact: true });
  await send.click();
  await page.getByText('Wrong email format').waitFor();
  await page.getByRole('textbox', { name: 'Email' }).fill('ida@quenlo.test');
  await send.dblclick();

  await closed(page);
  await page.getByText('Two cups of tea, to be exact.').last().waitFor(); // in the list that the form came from
  const [review, ...others] = sent(demo);
  assert.equal(others.length, 0);
  assert.deepEqual([review?.name, review?.email, review?.rate], ['Ida', 'ida@quenlo.test', 4]);
  const links = review?.images as string[];
  assert.equal(new Set(links.filter((link) => link.includes('/uploads/'))).size, 2);
});

test('who signs in from the form finds their words again, and sends them under their account', async ({
  page,
  demo,
}) => {
  await page.goto('/products/ceramic-mug');
  await write(page, demo, { body: { status: true, data: {} } }); // stored, but nobody knows where
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('ada@quenlo.test');
  await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
  await page.getByRole('button', { name: 'Log in', exact: true }).last().click();
  await page.getByRole('textbox', { name: 'Password' }).waitFor({ state: 'detached' });
  const points = page.waitForResponse(/earning\/complete/); // the shop's thanks for a review
  await page.getByRole('button', { name: 'Send' }).click();

  await closed(page);
  await page.getByText('Two cups of tea, to be exact.').last().waitFor();
  const [review, ...others] = sent(demo);
  assert.equal(others.length, 0);
  assert.equal(review?.email, 'ada@quenlo.test');
  assert.equal((review?.images as string[] | undefined)?.filter(Boolean).length, 2);
  assert.equal((await points).request().postDataJSON().data.event, 'leave_review');
});
