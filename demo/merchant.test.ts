/** @jest-environment node */
import { createHmac } from 'node:crypto';
import { newToken } from './admin/access';
import { control } from './control';
import { shops, type Domain } from './data/shops';
import { hosts } from './hosts';
import { openShop } from './testing/shop';

let shop: Awaited<ReturnType<typeof openShop>>;
beforeAll(async () => {
  shop = await openShop();
});
afterAll(() => shop.close());
beforeEach(() => control.reset());

/** As the app asks for what shoppers see. */
async function forShoppers(method: string, path: string, shopify_domain: Domain = hosts.shop) {
  const timestamp = Date.now();
  const key = Buffer.from(shopify_domain).toString('base64');
  const message = JSON.stringify({ shopify_domain, timestamp });
  const headers = {
    'qn-hmac': createHmac('sha256', key).update(message).digest('hex'),
    'qn-shopify-domain': shopify_domain,
    'qn-timestamp': String(timestamp),
  };
  return (await shop.send(method, `${hosts.api}/api/mobile/${path}`, undefined, headers)).body.data;
}
async function asMerchant(method: string, path: string, body?: object) {
  const headers = { authorization: `Bearer ${newToken(hosts.shop)}` };
  const address = `${hosts.api}/api/mobile/admin/${path}?shopify_domain=${hosts.shop}`;
  return (await shop.send(method, address, body, headers)).body.data;
}

test('a picture that a merchant has uploaded is still there after saving', async () => {
  const { splash_screen_image, ...branding } = await asMerchant('GET', 'v3/app-design/branding');
  const here = splash_screen_image.slice(0, splash_screen_image.indexOf(hosts.cdn));
  const logo = `${here}${hosts.api}/uploads/1?v=1`;
  const saved = { ...branding, app_name_logo_src: logo };
  expect((await asMerchant('PUT', 'v3/app-design/branding', saved)).app_name_logo_src).toBe(logo);
});

test('what a merchant switches is so for shoppers', async () => {
  const isOn = async (key: string) => {
    const { plugins, translation } = await forShoppers('POST', 'v3/init-info');
    const { status } = plugins.find((plugin: { key: string }) => plugin.key === key);
    return [Boolean(status), translation.enable];
  };
  expect(await isOn('white_labeled_app')).toEqual([false, true]);
  await asMerchant('PUT', 'settings/toggle', { key: 'white_labeled_app', value: true });
  await asMerchant('PUT', 'settings/toggle', { key: 'multi_language', value: false });
  expect(await isOn('white_labeled_app')).toEqual([true, false]);
  expect(await isOn('multi_language')).toEqual([false, false]);
});

test.each(Object.entries(shops))('%s opens under its own name', async (domain, { name }) => {
  const { app_name } = await forShoppers('GET', 'v3/app-design/branding', domain as Domain);
  expect(app_name).toBe(name);
});
