import { fromDemo, toDemo } from '@/platform/demo';
import { isNewAccountShop } from '@/services/customer/customerSession';
import { getCustomer } from '@/stores/appStore';
import { useOwedSignOuts } from '@/stores/owedSignOuts';
import { getShopInfo } from '@/stores/shopInfo';
import { addQuery } from '@/utils/addQuery';

/**
 * The new customer accounts are told whether the shopper is signed in, so that nobody is asked twice. Where
 * they may still know the customer before, they must not take the shopper's word for it.
 */
export function checkoutAddress(checkoutUrl: string) {
  if (!checkoutUrl || !isNewAccountShop(getShopInfo())) return checkoutUrl;
  const isClean = useOwedSignOuts.getState().pages.length === 0;
  const logged_in = String(isClean && Boolean(getCustomer().customerAccessToken));
  return toDemo(addQuery(fromDemo(checkoutUrl).replace(/^http:/, 'https:'), { logged_in }));
}
