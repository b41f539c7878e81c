import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../demo/hosts';
import { getEmailOtpAPI } from './authApi';
import { migrateAppV3 } from './shopAdminApi';

const demo = useDemoShop({ started: false });
const shop = { shopify_domain: hosts.shop, access_token: 'token' };

test.each([
  ['a code for the merchant', 'send-otp', () => getEmailOtpAPI(shop)],
  ['the move to the current format', 'migrate-to-v3', () => migrateAppV3(shop)],
])('%s is asked for once, however often it is pressed', async (_case, path, ask) => {
  demo.rule({ path, body: { status: true } });
  await Promise.all([ask(), ask()]);
  expect(demo.requests({ path })).toHaveLength(1);
});
