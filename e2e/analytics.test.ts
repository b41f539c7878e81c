import assert from 'node:assert/strict';
import { heardByServices } from '../demo/analytics';
import { analyticsApps, integrations } from '../demo/data/integrations';
import { test } from './browser';
import { buy, mouse, openShop } from './shopper';

/** Of a product that was looked at, two that were added, and a checkout that was begun and paid. */
const heard = {
  amplitude: 'view_product add_to_cart add_to_cart proceed_to_checkout checkout_success',
  appsflyer: 'view_product af_add_to_cart af_add_to_cart proceed_to_checkout af_purchase',
  facebook_ad: 'ViewedContent AddedToCart AddedToCart InitiatedCheckout Purchased',
  ga_fb: 'view_item add_to_cart add_to_cart begin_checkout purchase',
  klaviyo:
    'push-tokens View Product on Mobile Add to cart on Mobile Add to cart on Mobile Proceed to Checkout on Mobile Checkout Success on Mobile',
  mixpanel: 'view_product add_to_cart add_to_cart proceed_to_checkout checkout_success',
  uxcam: 'view_product add_to_cart add_to_cart proceed_to_checkout checkout_success',
};

test('each analytics service hears of a purchase, and of nothing that opens the cart', async ({
  page,
  demo,
}) => {
  const data = [...integrations, ...analyticsApps];
  demo.rule({ path: 'v1/integrations', merge: { data } });
  await openShop(page);
  await buy(page, mouse);
  const events = heardByServices();
  const found = Object.keys(heard).map((name) => {
    const own = events.filter(({ service }) => service === name);
    return [name, own.map(({ event }) => event).join(' ')];
  });
  assert.deepEqual(Object.fromEntries(found), heard);
  assert.doesNotMatch(JSON.stringify(events), /[?&]key=|card_?number|access_?token|password/i);

  await page.goto('/demo/analytics');
  await page.screenshot({ path: 'dist/screens/analytics.png', fullPage: true });
});
