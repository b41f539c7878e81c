import { fromDemo, toDemo } from '@/platform/demo';
import { isNewAccountShop } from '@/services/customer/customerSession';
import { getCustomer } from '@/stores/appStore';
import { getShopInfo } from '@/stores/shopInfo';
import { addQuery } from '@/utils/addQuery';

/** The new customer accounts are told whether the shopper is signed in, so that nobody is asked twice. */
export function checkoutAddress(checkoutUrl: string) {
  if (!checkoutUrl || !isNewAccountShop(getShopInfo())) return checkoutUrl;
  const logged_in = String(Boolean(getCustomer().customerAccessToken));
  return toDemo(addQuery(fromDemo(checkoutUrl).replace(/^http:/, 'https:'), { logged_in }));
}
