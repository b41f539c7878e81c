import type { Page } from 'playwright-core';

/** Opens the loyalty programme and signs Ada in there. */
export async function signInAtProgramme(page: Page) {
  await page.goto('/loyalty');
  await page.getByRole('button', { name: 'Log in now' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('ada@quenlo.test');
  await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
  await page.keyboard.press('Enter');
  await page.getByText('Ada Lindholm').waitFor();
}
