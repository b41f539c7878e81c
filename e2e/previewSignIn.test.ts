import assert from 'node:assert/strict';
import { hosts } from '../demo/hosts';
import { test } from './browser';
import { button, choosePicture, codeOf, leavePreview, listShops, withoutNews } from './merchant';
import { showToCamera } from './camera';

test('a code held before the camera opens the shop, and signs its merchant in', async ({
  page,
  demo,
}) => {
  withoutNews();
  await showToCamera(page, codeOf(hosts.garden));
  await page.goto('/');
  await button(page, 'Scan now').click();
  await page.getByText('Windowsill Fig').waitFor();
  await leavePreview(page);
  await button(page, 'Dashboard').click();
  await page.getByRole('tab', { name: 'Dashboard' }).waitFor();
  const [{ token } = {}] = demo.requests({ path: 'admin/shops/detail' });
  assert.match(token ?? '', /^merchant-/);
});

test('so does a picture of one, without a camera; other pictures and a lost line say so', async ({
  page,
  demo,
}) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () =>
      Promise.reject(new DOMException('Permission denied', 'NotAllowedError'));
  });
  await page.goto('/');
  await button(page, 'Scan now').click();
  await button(page, 'Not now').click();
  await choosePicture(page, codeOf('a table number'));
  await page.getByText('Please try again with a valid QR code.').waitFor();
  await button(page, 'OK').click();

  demo.rule({ path: 'init-info', lost: true, times: 1 });
  demo.rule({ path: 'auth/login', lost: true, times: 1 });
  const code = codeOf(hosts.garden);
  await choosePicture(page, code);
  await page.getByText('Check your internet connection, then try again.').first().waitFor();
  await button(page, 'OK').click();
  await choosePicture(page, code);
  await page.getByText('Windowsill Fig').waitFor();
});

test('a computer without a camera is not told that somebody has refused it', async ({ page }) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () =>
      Promise.reject(new DOMException('Requested device not found', 'NotFoundError'));
  });
  await page.goto('/');
  await button(page, 'Scan now').click();
  await page.waitForTimeout(1000); // the sheet that says so would be open by now
  await choosePicture(page, codeOf(hosts.garden));
  await page.getByText('Windowsill Fig').waitFor();
});

test('after a code that leads into the admin tabs, back leads to the list of shops', async ({
  page,
}) => {
  await showToCamera(page);
  await listShops(page, hosts.garden);
  await page.goto('/');
  await button(page, 'Edit').click();
  await button(page, 'Continue with QR code').click();
  await choosePicture(page, codeOf(hosts.garden));
  await page.getByRole('tab', { name: 'Edit app' }).waitFor();
  await page.goBack();
  await button(page, 'Scan now').waitFor();
});

test('whoever leaves the camera while a code is looked up is not called back', async ({
  page,
  demo,
}) => {
  withoutNews();
  await showToCamera(page);
  await page.goto('/');
  await button(page, 'Scan now').click();
  demo.rule({ path: 'init-info', delay: 1000 });
  await choosePicture(page, codeOf(hosts.garden));
  await page.waitForRequest(/init-info/);
  await page.goBack();
  await button(page, 'Scan now').waitFor();
  await page.waitForTimeout(3500); // the shop would be open by now
  assert.equal(await page.getByText('Windowsill Fig').count(), 0);
});

test('whoever leaves a shop in the old design format as it is goes on scanning', async ({
  page,
}) => {
  withoutNews();
  await showToCamera(page);
  await page.goto('/');
  await button(page, 'Scan now').click();
  await choosePicture(page, codeOf(hosts.harbor));
  await button(page, 'Try it first').waitFor();
  await button(page, 'Close').click();
  await page.locator('video').waitFor(); // the camera runs again
  await choosePicture(page, codeOf(hosts.garden));
  await page.getByText('Windowsill Fig').waitFor();
});
