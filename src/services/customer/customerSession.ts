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
