const address = 'id phone firstName lastName address1 company city province country zip';
const customer = `acceptsMarketing createdAt displayName email firstName id lastName numberOfOrders
  phone tags updatedAt defaultAddress { ${address} }
  addresses(first: 20, reverse: true) { nodes { ${address} } }`;
const token = 'customerAccessToken { accessToken expiresAt }';

export const customerAccessTokenCreateDocument = `
  mutation customerAccessTokenCreate($input: CustomerAccessTokenCreateInput!) {
    customerAccessTokenCreate(input: $input) {
      ${token}
      customerUserErrors { code field message }
    }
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
