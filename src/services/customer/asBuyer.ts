import { showNoAnswer } from '@/services/cart/cartMessages';
import { getCustomer, useAppStore } from '@/stores/appStore';
import { exchangeToken } from './exchangeToken';
import { askAnywhere, withSessionEnd } from './signInAgain';

/** Customers of the new accounts who have no token for the cart would buy as guests. */
async function isKnownToCart() {
  const { customer, customerHeadless } = useAppStore.getState();
  return !customerHeadless.accessToken || customer.customerAccessToken || exchangeToken();
}

/**
 * Every way to a checkout goes through here. A customer buys as that customer: whose session has ended signs in
 * first, wherever they are. Nothing comes of it for who doesn't, and has been told.
 */
export const asBuyer = <Result>(prepare: () => Promise<Result>) =>
  withSessionEnd(askAnywhere, async () => {
    const { id } = getCustomer();
    if (!(await isKnownToCart())) {
      if (getCustomer().id) showNoAnswer();
      return undefined;
    }
    const result = await prepare();
    return getCustomer().id === id ? result : undefined;
  });
