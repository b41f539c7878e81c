// For the new customer accounts, an API of its own beside the Storefront API.
const address = 'id firstName lastName address1 company city province country zip phoneNumber';
const customer = `id displayName firstName lastName tags
  phoneNumber { phoneNumber marketingState }
  emailAddress { emailAddress marketingState }
  defaultAddress { ${address} }
  addresses(first: 20, reverse: true) { nodes { ${address} } }`;

export const queryCustomerHeadlessDocument = `query { customer { ${customer} } }`;

export const storefrontCustomerAccessTokenCreateDocument = `
  mutation storefrontCustomerAccessTokenCreate {
    storefrontCustomerAccessTokenCreate { customerAccessToken userErrors { field message } }
  }`;
