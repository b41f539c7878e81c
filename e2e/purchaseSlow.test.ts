import assert from 'node:assert/strict';
import { hosts } from '../demo/hosts';
import { test } from './browser';
import { bill, buy, messages, mouse, openShop, reported } from './shopper';

test('a purchase in a shop that takes three seconds for every answer', async ({ page, demo }) => {
  const toasts = await openShop(page);
  demo.rule({ host: hosts.shop, delay: 3000 });
  assert.deepEqual(await buy(page, mouse), bill);
  assert.deepEqual([toasts, reported(demo)], [messages, [79.2]]);
});
