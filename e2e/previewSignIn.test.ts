import assert from 'node:assert/strict';
import { hosts } from '../demo/hosts';
import { test } from './browser';
import { button, choosePicture, codeOf, leavePreview, showToCamera, withoutNews } from './merchant';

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
