import { useAppStore, type AppStoreState } from '@/stores/appStore';
import { isPluginOn, type ShopInfo } from '@/stores/shopInfo';

/** Whether shoppers sign in on a page of the shop's new customer accounts, and not with a password here. */
export const isNewAccountShop = (shopInfo: ShopInfo | undefined) =>
  shopInfo?.shop.customer_accounts_version === 'NEW_CUSTOMER_ACCOUNTS' &&
  isPluginOn(shopInfo, 'no_password_login');

type Session = Pick<AppStoreState, 'customer' | 'customerHeadless'>;

/** The token that opens the shopper's own data; empty when nobody is signed in. */
export const customerTokenOf = ({ customer, customerHeadless }: Session) =>
  customerHeadless.accessToken || customer.customerAccessToken;

export const getCustomerAccessToken = () => customerTokenOf(useAppStore.getState());

/** Tokens that were renewed while the app runs, and what came in their place. */
const successors = new Map<string, string>();

/** Remembers that the same customer goes on with another token. */
export function replaceToken(old: string, token: string) {
  if (old && token && old !== token) successors.set(old, token);
}

/** The token with which the session of an older one goes on; none when that session is over. */
export function currentToken(token: string): string | undefined {
  let latest = token;
  for (let next = successors.get(latest); next; next = successors.get(latest)) latest = next;
  const { customer, customerHeadless } = useAppStore.getState();
  const isGood = [customerHeadless.accessToken, customer.customerAccessToken].includes(latest);
  return latest && isGood ? latest : undefined;
}
