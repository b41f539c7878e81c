import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { placeOf } from './atRest';
import { test } from './browser';

const block = (type: string, element: object) => ({
  id: type,
  type,
  visibility: true,
  elements: { [type]: element },
});
const gallery = {
  settings: {},
  elements: { image: { settings: { ratio: 1 } }, slider: { settings: { type: 'number' } } },
};
const thumbnails = { settings: { visibility: true } };
const productPage = {
  id: 2,
  type: 'product_detail',
  default: true,
  blocks: [
    {
      ...block('product_image', gallery),
      elements: { product_image: gallery, product_image_thumbnail: thumbnails },
    },
    block('product_variant_selector', {
      elements: { selector: { settings: { display_type: 'swatch' } } },
    }),
  ],
};
const home = { id: 1, type: 'home', default: true, blocks: [] };
const picture = (page: Page, place: number) =>
  page.getByRole('button', { name: RegExp(`${place} of 6$`) });

test('the gallery, the colours and the full screen show the same picture; a video plays when it is in front', async ({
  page,
  demo,
}) => {
  demo.rule({ path: 'app-design/screens', body: { status: true, data: [home, productPage] } });
  const films = () => demo.requests({ path: '.mp4' }).length;
  const shows = (place: string) => page.getByText(place, { exact: true }).waitFor();
  const isPlaying = () => page.evaluate(() => document.querySelector('video')?.paused === false);
  const previous = page.getByRole('button', { name: 'Previous image' });

  // two scenes and the film, then a picture of each colour
  await page.goto('/products/ceramic-mug');
  await shows('1/6');
  await page.waitForTimeout(500);
  assert.equal(films(), 0);
  await page.getByRole('radio', { name: 'Ivory' }).click();
  await shows('6/6');
  await page.waitForTimeout(1000); // a page out of reach would bring back the number of a nearer one
  await shows('6/6');

  await page.getByRole('radio', { name: 'Sienna' }).click();
  await shows('4/6');
  assert.equal(await isPlaying(), false);
  await previous.click();
  await page.waitForFunction(() => document.querySelector('video')?.paused === false);
  await previous.click();
  await shows('2/6');
  assert.equal(await isPlaying(), false);

  await placeOf(picture(page, 2));
  await page.mouse.move(320, 200);
  await page.mouse.down();
  await page.mouse.move(200, 200, { steps: 5 });
  await page.mouse.up();
  await shows('3/6');
  await previous.click();
  await picture(page, 2).click();
  const whole = page.getByRole('dialog');
  await placeOf(whole.locator('img').first());
  await page.keyboard.press('ArrowLeft');
  await shows('1/6');
  await page.keyboard.press('Escape');
  await whole.waitFor({ state: 'detached' });
  await shows('1/6');
});

test('the Tab key reaches the picture in front alone; the arrow keys turn the pages', async ({
  page,
  demo,
}) => {
  demo.rule({ path: 'app-design/screens', body: { status: true, data: [home, productPage] } });
  const shows = (place: string) => page.getByText(place, { exact: true }).waitFor();
  const focused = () => page.evaluate(() => document.activeElement?.ariaLabel ?? '');

  await page.goto('/products/ceramic-mug');
  await page.getByRole('radio', { name: 'Ivory' }).click();
  await shows('6/6');
  await page.getByRole('radio', { name: 'Sienna' }).click();
  await shows('4/6');
  await placeOf(picture(page, 4));
  await page.evaluate(() => (document.activeElement as HTMLElement).blur());
  await page.getByRole('button', { name: 'Back' }).focus();
  const reached: string[] = [];
  while (!reached.includes('Sienna') && reached.length < 20) {
    await page.keyboard.press('Tab');
    reached.push(await focused());
  }
  assert.deepEqual(
    reached.filter((label) => label.endsWith('of 6')).map((label) => label.slice(-6)),
    ['4 of 6'],
  );
  await shows('4/6');
  await page.getByRole('radio', { name: 'Sienna', checked: true }).waitFor();

  await picture(page, 4).press('ArrowRight');
  await shows('5/6');
  await page.keyboard.press('ArrowRight');
  await shows('6/6');
});
