import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { control } from '../demo/control';
import { test } from './browser';
import { button, openTab, says } from './merchant';
import { pause } from './pause';

const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
const front = (page: Page, name: string) => button(page, name).filter({ visible: true }).last();
const sent = { path: 'notifications/sent' };

/** From the list to the last step, with the two taps of an eager finger on each "Send". */
async function write(page: Page, title: string) {
  await button(page, 'Create').click();
  await pause(page);
  await button(page, /^New/).click();
  await pause(page);
  await page.getByLabel('Push notification title').fill(title);
  await page.getByLabel('Notification message').fill('The kiln is still warm');
  await radio(page, /^Cart$/).click();
  await front(page, 'Send').dblclick();
  await says(page, '1240 devices');
}

/** What the server holds under that title. */
const held = (demo: typeof control) =>
  demo.requests(sent).map(({ body = {} }) => [body.title, body.type, body.sent_to_ios]);

for (const delay of [300, 3000])
  test(`what the server holds is what the merchant was told, with ${delay} ms an answer`, async ({
    page,
    demo,
  }) => {
    await openTab(page, 'Notification');
    demo.rule({ path: 'admin/notifications', delay });

    await write(page, 'Pressed twice');
    await front(page, 'Send').dblclick();
    await says(page, 'Notification created');
    await button(page, /^Pressed twice/).waitFor();
    assert.deepEqual(held(demo), [['Pressed twice', 'manual', true]]);

    // the answer is lost, and the look at the list with it
    await write(page, 'Changed later');
    await radio(page, 'Schedule').click();
    demo.rule({ path: 'admin/notifications', method: 'GET', delay, times: 1, lost: true });
    demo.rule({ path: 'admin/notifications', method: 'GET', delay, times: 1 });
    demo.rule({ ...sent, delay, times: 1, acted: true, lost: true });
    await front(page, 'Send').dblclick();
    await says(page, /“Changed later” may still go out/);
    await button(page, 'OK').click();
    await radio(page, 'Immediately').click();
    await radio(page, /^Android/).click();
    await front(page, 'Send').dblclick();
    await says(page, 'Your first version stands');
    await button(page, 'OK').click();
    await says(page, /Goes out: /);
    assert.deepEqual(held(demo).slice(1), [['Changed later', 'schedule', true]]);

    await write(page, 'Left early');
    demo.rule({ ...sent, delay: 3000 }); // else a busy machine leaves too late
    await front(page, 'Send').click();
    const told = says(page, 'Notification created');
    await page.goBack();
    await page.goBack();
    await page.goBack();
    await page.getByRole('tab', { name: 'Edit app' }).click();
    await button(page, /^Branding/).click();
    await told;
    await says(page, 'Title text');
    assert.deepEqual(held(demo).slice(2), [['Left early', 'manual', true]]);
  });
