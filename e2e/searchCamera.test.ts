import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';
import { productBy } from '../demo/storefront/lookup';
import { test } from './browser';
import { showToCamera } from './camera';

const writer = 'node_modules/zxing-wasm/dist/writer/zxing_writer.wasm';
prepareZXingModule({ overrides: { wasmBinary: readFileSync(writer).buffer as ArrayBuffer } });

/** The barcode that is printed on a product, as a picture. */
async function packageOf(handle: string) {
  const code = productBy({ handle })!.variants[0]!.barcode;
  const { image } = await writeBarcode(code, { format: 'EAN13', scale: 3 });
  return Buffer.from(await image!.arrayBuffer());
}

async function openScanner(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: 'Search product' }).click();
  await page.getByRole('button', { name: 'Scan a barcode' }).click();
}

test('a barcode before the camera finds its product, and back leads to the camera', async ({
  page,
}) => {
  const picture = (await packageOf('linen-shirt')).toString('base64');
  await showToCamera(page, `data:image/png;base64,${picture}`);
  await openScanner(page);
  await page.getByRole('button', { name: 'Search product: Linen Shirt' }).waitFor();
  await page.goBack();
  await page.getByText('Scan a barcode to reorder or read reviews').waitFor();
});

test('so does a photo of one; a photo without says so', async ({ page }) => {
  await showToCamera(page);
  await openScanner(page);
  const choose = async (buffer: Buffer) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Select from library' }).click();
    await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer });
  };
  await choose(readFileSync('assets/icon.png'));
  await page.getByText('Can’t recognize barcode, please try again').waitFor();
  await choose(await packageOf('ceramic-mug'));
  await page.getByRole('button', { name: 'Search product: Ceramic Mug' }).waitFor();
});

test('whoever refuses camera and microphone reads what to do, and can go on typing', async ({
  page,
}) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () =>
      Promise.reject(new DOMException('Permission denied', 'NotAllowedError'));
  });
  await openScanner(page);
  await page.getByText('Allow Camera access to search product').waitFor();
  await page.getByRole('button', { name: 'Not now' }).click();
  await page.getByRole('button', { name: 'Speak to search' }).click();
  await page.getByText('Allow microphone access to search product').waitFor();
  await page.getByRole('button', { name: 'Not now' }).click();
  await page.getByRole('textbox', { name: 'Search product' }).fill('mug');
  await page.getByText('Ceramic Mug').first().waitFor();
});
