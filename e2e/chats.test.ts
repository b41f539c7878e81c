// The chats in which people of the shop answer: each is a page of another company's.
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { test } from './browser';
import { use } from './outsideApps';

const openChat = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Chat with us' }).click();
};
/** The chat's window; Gorgias has it in a frame within its page. */
const inChat = (page: Page, app: string) => {
  const frame = page.frameLocator('iframe');
  return app === 'gorgias' ? frame.frameLocator('iframe') : frame;
};
const home = (page: Page) => page.getByRole('button', { name: 'Chat with us' }).waitFor();

for (const [app, address] of [
  ['shopify_inbox', 'integrations/shopify-inbox'],
  ['tidio_chat', '/tidio/'],
  ['gorgias', 'integrations/gorgias'],
  ['rep_ai', 'vfLoader'],
] as const)
  test(`${app}: fails to load, is tried again, answers and closes`, async ({ page, demo }) => {
    await use(page, app);
    demo.rule({ path: address, status: 500, times: 1 });
    await openChat(page);
    await page.getByText('The chat could not be opened').waitFor();
    await page.getByRole('button', { name: 'Try again' }).click();

    const chat = inChat(page, app);
    await chat.getByRole('textbox', { name: 'Message' }).fill('Is the kettle loud?');
    await chat.getByRole('button', { name: 'Send' }).click();
    await chat.getByText('Thank you!').waitFor();
    const ownButton = chat.getByRole('button', { name: 'Close the chat' });
    if (/inbox|tidio/.test(app)) await ownButton.click();
    else await page.getByRole('button', { name: 'Back' }).click();
    await home(page);
    await page.locator('iframe').waitFor({ state: 'detached' });
  });

test('links in the chat open pages of the app, and act on its cart', async ({ page }) => {
  await use(page, 'shopify_inbox');
  await openChat(page);
  const follow = (text: string) => page.frameLocator('iframe').getByText(text).click();
  await follow('Look at a brass pen');
  await page.getByRole('heading', { name: 'Brass Pen' }).first().waitFor();
  await page.goBack();
  await follow('Put two brass pens into the cart');
  await page.getByText('Added successfully').waitFor();
  await follow('Take 10 % off');
  await page.getByText('Promo code applied').waitFor();
  await follow('Buy a brass pen at once');
  await page.frameLocator('iframe[title=Checkout]').getByText('1 × Brass Pen').waitFor();
});

test('a customer whose name holds a script is greeted by it, and nothing runs', async ({
  page,
  demo,
}) => {
  const firstName = "O'Brien</script><script>alert(1)";
  page.on('dialog', () => assert.fail('the script ran'));
  await use(page, 'tidio_chat');
  demo.rule({ operation: 'queryCustomer', merge: { data: { customer: { firstName } } } });
  await page.goto('/account');
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('ada@quenlo.test');
  await page.getByRole('textbox', { name: 'Password' }).fill('demo1234');
  await page.keyboard.press('Enter');
  await page.getByText('Log out').waitFor();
  await openChat(page);
  await page.frameLocator('iframe').getByText(`Hello ${firstName} Lindholm!`).waitFor();
});
