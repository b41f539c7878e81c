import { useQuery } from '@tanstack/react-query';
import { useAppStore } from '@/stores/appStore';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useUtilsStore } from '@/stores/utilsStore';
import { customerQueryService } from './customerQueryService';
import { customerTokenOf, isNewAccountShop } from './customerSession';

/** The shopper: the record that the app keeps, and the reading that keeps it fresh. */
export function useCustomerData() {
  const customer = useAppStore((state) => state.customer);
  const customerHeadless = useAppStore((state) => state.customerHeadless);
  const customerAccessToken = useAppStore(customerTokenOf);
  const isHeadless = useShopInfoStore((state) => isNewAccountShop(state.shopInfo));
  const isRenewed = useUtilsStore((state) => state.isRefreshToken);

  const { accessToken } = customerHeadless;
  const { data, isFetched, isFetching, refetch } = useQuery({
    // whose sign-in is older than the shop's kind of accounts is known to those alone that gave the token
    ...customerQueryService.getCustomer(customerAccessToken, accessToken !== ''),
    enabled: customerAccessToken !== '' && isRenewed,
  });
  useQuery({
    ...customerQueryService.accessTokenCreate(accessToken),
    enabled: accessToken !== '' && isFetched,
  });

  return {
    customer,
    customerHeadless,
    customerAccessToken,
    isHeadless,
    customerData: data?.data.data.customer,
    isFetchedCustomer: isFetched,
    isFetchingCustomer: isFetching,
    refetch,
  };
}
