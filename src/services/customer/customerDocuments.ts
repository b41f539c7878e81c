const address = 'id phone firstName lastName address1 address2 company city province country zip';
const customer = `acceptsMarketing createdAt displayName email firstName id lastName numberOfOrders
  phone tags updatedAt defaultAddress { ${address} }
  addresses(first: 250, reverse: true) { nodes { ${address} } }`;
const token = 'customerAccessToken { accessToken expiresAt }';
const errors = 'customerUserErrors { code field message }';

export const customerAccessTokenCreateDocument = `
  mutation customerAccessTokenCreate($input: CustomerAccessTokenCreateInput!) {
    customerAccessTokenCreate(input: $input) { ${token} ${errors} }
  }`;

export const customerAccessTokenRenewDocument = `
  mutation customerAccessTokenRenew($customerAccessToken: String!) {
    customerAccessTokenRenew(customerAccessToken: $customerAccessToken) {
      ${token}
      userErrors { field message }
    }
  }`;

export const queryCustomerDocument = `
  query queryCustomer($customerAccessToken: String!) {
    customer(customerAccessToken: $customerAccessToken) { ${customer} }
  }`;

export const customerCreateDocument = `
  mutation customerCreate($input: CustomerCreateInput!) {
    customerCreate(input: $input) {
      customer {
        acceptsMarketing createdAt displayName email firstName id lastName numberOfOrders updatedAt
      }
      ${errors}
    }
  }`;

export const customerRecoverDocument = `
  mutation customerRecover($email: String!) { customerRecover(email: $email) { ${errors} } }`;

export const customerActivateDocument = `
  mutation customerActivate($id: ID!, $input: CustomerActivateInput!) {
    customerActivate(id: $id, input: $input) { customer { ${customer} } ${token} ${errors} }
  }`;

export const customerUpdateDocument = `
  mutation customerUpdate($customer: CustomerUpdateInput!, $customerAccessToken: String!) {
    customerUpdate(customer: $customer, customerAccessToken: $customerAccessToken) {
      customer { id phone firstName lastName displayName email acceptsMarketing }
      ${errors}
    }
  }`;

/** The online store has no mutation of its own for this. */
const marketing = (name: string, accepts: boolean) => `
  mutation ${name}($customerAccessToken: String!) {
    ${name}: customerUpdate(
      customerAccessToken: $customerAccessToken
      customer: { acceptsMarketing: ${accepts} }
    ) { customer { id email acceptsMarketing } ${errors} }
  }`;
export const customerEmailMarketingSubscribeDocument = marketing(
  'customerEmailMarketingSubscribe',
  true,
);
export const customerEmailMarketingUnsubscribeDocument = marketing(
  'customerEmailMarketingUnsubscribe',
  false,
);
