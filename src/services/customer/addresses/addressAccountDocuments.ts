// For the new customer accounts, an API of its own beside the Storefront API.
const customerAddress =
  'customerAddress { id firstName lastName address1 address2 company city province country zip phoneNumber }';
const errors = 'userErrors { field message }';

export const customerAddressCreateDocument = `
  mutation customerAddressCreate($address: CustomerAddressInput!, $defaultAddress: Boolean) {
    customerAddressCreate(address: $address, defaultAddress: $defaultAddress) {
      ${customerAddress}
      ${errors}
    }
  }`;

export const customerAddressUpdateDocument = `
  mutation customerAddressUpdate(
    $address: CustomerAddressInput!, $addressId: ID!, $defaultAddress: Boolean
  ) {
    customerAddressUpdate(
      address: $address, addressId: $addressId, defaultAddress: $defaultAddress
    ) {
      ${customerAddress}
      ${errors}
    }
  }`;

export const customerAddressDeleteDocument = `
  mutation customerAddressDelete($addressId: ID!) {
    customerAddressDelete(addressId: $addressId) { deletedAddressId ${errors} }
  }`;

export const customerDefaultAddressUpdateDocument = `
  mutation customerAddressUpdate($addressId: ID!, $defaultAddress: Boolean) {
    customerAddressUpdate(addressId: $addressId, defaultAddress: $defaultAddress) {
      ${customerAddress}
      ${errors}
    }
  }`;
