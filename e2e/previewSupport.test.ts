import { test } from './browser';
import { button, openTab, withoutNews } from './merchant';

test('a merchant reaches Quenlo’s support, also after it failed to load', async ({
  page,
  demo,
}) => {
  withoutNews();
  demo.rule({ path: 'chat/embed', status: 500, times: 1 });
  await openTab(page, 'Dashboard');
  await button(page, 'Contact support').first().click();
  await page.getByText('The chat could not be opened').waitFor();
  await button(page, 'Try again').click();
  await page
    .frameLocator('iframe')
    .getByText(/^Hello .+! This is Marta/)
    .waitFor();
  await button(page, 'Close').click();
  await page.locator('iframe').waitFor({ state: 'detached' });
  await button(page, 'Contact support').first().waitFor();
});
