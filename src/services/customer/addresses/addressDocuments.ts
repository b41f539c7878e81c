const address = 'id phone firstName lastName address1 address2 company city province country zip';
const errors = 'customerUserErrors { code field message }';

export const customerAddressCreateDocument = `
  mutation customerAddressCreate($address: MailingAddressInput!, $customerAccessToken: String!) {
    customerAddressCreate(address: $address, customerAccessToken: $customerAccessToken) {
      customerAddress { ${address} }
      ${errors}
    }
  }`;

export const customerAddressUpdateDocument = `
  mutation customerAddressUpdate(
    $address: MailingAddressInput!, $customerAccessToken: String!, $addressId: ID!
  ) {
    customerAddressUpdate(
      address: $address, customerAccessToken: $customerAccessToken, id: $addressId
    ) {
      customerAddress { ${address} }
      ${errors}
    }
  }`;

export const customerAddressDeleteDocument = `
  mutation customerAddressDelete($customerAccessToken: String!, $addressId: ID!) {
    customerAddressDelete(customerAccessToken: $customerAccessToken, id: $addressId) {
      deletedCustomerAddressId
      ${errors}
    }
  }`;

export const customerDefaultAddressUpdateDocument = `
  mutation customerDefaultAddressUpdate($addressId: ID!, $customerAccessToken: String!) {
    customerDefaultAddressUpdate(addressId: $addressId, customerAccessToken: $customerAccessToken) {
      customer {
        defaultAddress { ${address} }
        addresses(first: 250, reverse: true) { nodes { ${address} } }
      }
      ${errors}
    }
  }`;
