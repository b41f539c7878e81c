import type { Answer, GraphQLBody } from '@/services/clients/answer';
import { storefrontApiClient } from '@/services/clients/storefrontApiClient';
import { useAppStore } from '@/stores/appStore';
import * as account from './customerAccountDocuments';
import type { CustomerError, CustomerRecord, EmailAddress } from './customerApi';
import * as documents from './customerDocuments';

/** What a customer can change about themselves. The new customer accounts take the names alone. */
export interface CustomerChange {
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
  phone?: string | null;
  acceptsMarketing?: boolean;
}
interface Errors {
  /** Of the online store … */
  customerUserErrors?: CustomerError[];
  /** … and of the new customer accounts. */
  userErrors?: CustomerError[];
}

const getAccountToken = () => useAppStore.getState().customerHeadless.accessToken;

type CustomerUpdateBody = GraphQLBody<{
  customerUpdate: (Errors & { customer: CustomerRecord | null }) | null;
}>;

export const customerUpdate = ({
  customer: { firstName, lastName, email, phone, acceptsMarketing },
  customerAccessToken,
}: {
  customer: CustomerChange;
  customerAccessToken: string;
}): Promise<Answer<CustomerUpdateBody>> => {
  const names = { firstName, lastName };
  const isHeadless = getAccountToken() !== '';
  // Shopify takes an empty phone or e-mail for a wrong one
  const more = { acceptsMarketing, phone: phone || undefined, email: email || undefined };
  return storefrontApiClient({
    query: isHeadless ? account.customerUpdateDocument : documents.customerUpdateDocument,
    variables: { customer: isHeadless ? names : { ...names, ...more }, customerAccessToken },
    extraData: { isHeadless },
  });
};

type MarketingMutation = 'customerEmailMarketingSubscribe' | 'customerEmailMarketingUnsubscribe';
export type MarketingBody = GraphQLBody<
  Partial<Record<MarketingMutation, (Errors & { emailAddress?: EmailAddress | null }) | null>>
>;

const changeMarketing =
  (name: MarketingMutation) =>
  async (given: { customerAccessToken?: string }): Promise<Answer<MarketingBody>> => {
    const own = getAccountToken();
    const customerAccessToken = own || given.customerAccessToken;
    if (!customerAccessToken) throw new Error('Customer access token is required');
    return storefrontApiClient({
      query: (own ? account : documents)[`${name}Document`],
      variables: { customerAccessToken },
      extraData: { isHeadless: own !== '' },
    });
  };
export const customerEmailMarketingSubscribe = changeMarketing('customerEmailMarketingSubscribe');
export const customerEmailMarketingUnsubscribe = changeMarketing(
  'customerEmailMarketingUnsubscribe',
);
