import { test } from './browser';

test('a shopper changes language and currency, and both outlive a reload', async ({ page }) => {
  await page.goto('/setting');
  await page.getByRole('button', { name: 'Language' }).click();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await page.getByText('Sprache').first().waitFor();

  await page.goto('/setting');
  await page.getByRole('button', { name: 'Währung' }).click();
  await page.getByRole('radio', { name: 'Germany' }).click();
  await page.goto('/products/linen-shirt');
  await page.getByText(/€/).filter({ visible: true }).first().waitFor();
  await page.getByRole('heading', { name: 'Leinenhemd' }).first().waitFor();
});
