import { mutationOptions, queryOptions } from '@tanstack/react-query';
import { FailedRead, readGraphQL } from '@/services/clients/answer';
import { utilsServices } from '@/services/utils/utilsQueryService';
import { useAppStore } from '@/stores/appStore';
import * as api from './customerApi';
import { getCustomerAccessToken } from './customerSession';

export const customerQueryKeys = {
  base: () => ['customer'] as const,
  customerLogin: () => ['customer', 'login'] as const,
  customerRenewAccessToken: () => ['customer', 'renewAccessToken'] as const,
  getCustomer: (customerAccessToken: string) => ['customer', { customerAccessToken }] as const,
  accessTokenCreate: (token: string) => ['customer', 'accessTokenCreate', token] as const,
};

export const customerService = { api, queryKey: customerQueryKeys };

/** Both kinds of accounts give the app one record. */
function unify(customer: api.CustomerRecord): api.CustomerRecord {
  const { emailAddress, marketingState } = customer.emailAddress ?? {};
  if (!emailAddress) return customer;
  const acceptsMarketing = customer.acceptsMarketing ?? marketingState === 'SUBSCRIBED';
  return { ...customer, email: emailAddress, acceptsMarketing };
}

export const customerQueryService = {
  customerLogin: () =>
    mutationOptions({
      mutationKey: customerQueryKeys.customerLogin(),
      mutationFn: api.customerLoginAPI,
    }),
  customerHeadlessLogin: () =>
    mutationOptions({
      mutationKey: customerQueryKeys.customerLogin(),
      mutationFn: utilsServices.api.customerHeadlessLogin,
    }),
  customerRenewAccessToken: () =>
    mutationOptions({
      mutationKey: customerQueryKeys.customerRenewAccessToken(),
      mutationFn: api.customerRenewAccessToken,
    }),
  customerHeadlessRefreshToken: () =>
    mutationOptions({
      mutationKey: customerQueryKeys.customerRenewAccessToken(),
      mutationFn: utilsServices.api.customerHeadlessRefreshToken,
    }),
  customerLogoutHeadless: () =>
    mutationOptions({ mutationKey: ['logout'], mutationFn: api.customerLogoutHeadlessAPI }),

  /** Reads the customer, and keeps the app's record of them fresh. */
  getCustomer: (customerAccessToken: string, isHeadless = false) =>
    queryOptions({
      queryKey: customerQueryKeys.getCustomer(customerAccessToken),
      queryFn: async () => {
        const answer = await readGraphQL(api.getCustomer(customerAccessToken, isHeadless));
        const { customer } = answer.data.data;
        if (!customer) throw new FailedRead(answer);
        // Who has signed out in the meantime must not come back.
        if (customerAccessToken === getCustomerAccessToken())
          useAppStore.getState().setCustomer(unify(customer));
        return answer;
      },
    }),
  /** Gives a customer of the new accounts the token that cart and checkout ask for. */
  accessTokenCreate: (token: string) =>
    queryOptions({
      queryKey: customerQueryKeys.accessTokenCreate(token),
      queryFn: async () => {
        const answer = await readGraphQL(api.accessTokenCreate(token));
        const { customerAccessToken } = answer.data.data.storefrontCustomerAccessTokenCreate ?? {};
        if (customerAccessToken && token === getCustomerAccessToken())
          useAppStore.getState().setCustomer({ customerAccessToken });
        return answer;
      },
    }),
};
