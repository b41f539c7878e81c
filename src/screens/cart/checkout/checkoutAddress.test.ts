import { useAppStore } from '@/stores/appStore';
import { useOwedSignOuts } from '@/stores/owedSignOuts';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { checkoutAddress } from './checkoutAddress';

process.env.EXPO_PUBLIC_DEMO = '0';

test.each([
  ['a shop with passwords has its address as it is', 'CLASSIC', 'token', 'http://s.test/c?key=1'],
  ['a guest', 'NEW_CUSTOMER_ACCOUNTS', '', 'https://s.test/c?key=1&logged_in=false'],
  ['a customer', 'NEW_CUSTOMER_ACCOUNTS', 'token', 'https://s.test/c?key=1&logged_in=true'],
])('%s', (_case, customer_accounts_version, customerAccessToken, address) => {
  const shop = { customer_accounts_version };
  const plugins = [{ key: 'no_password_login', status: 1 }];
  useShopInfoStore.setState({ shopInfo: { shop, plugins } as ShopInfo });
  useAppStore.getState().setCustomer({ customerAccessToken });
  expect(checkoutAddress('http://s.test/c?key=1')).toBe(address);

  // the page would go on as whoever was not signed out there
  useOwedSignOuts.setState({ pages: ['https://accounts.test/logout'] });
  expect(checkoutAddress('http://s.test/c?key=1')).not.toContain('logged_in=true');
  useOwedSignOuts.setState({ pages: [] });
});
