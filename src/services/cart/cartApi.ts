import { storefrontApiClient } from '@/services/clients/storefrontApiClient';

export interface Cart {
  id: string;
  totalQuantity: number;
}
export interface CartLineInput {
  merchandiseId: string;
  quantity: number;
}
interface Message {
  message: string;
}
/** What a change of the cart answers. */
export interface CartPayload {
  cart: Cart | null;
  userErrors: Message[];
  warnings?: Message[];
}

const context = '$locale: LanguageCode, $country: CountryCode';
const inContext = '@inContext(language: $locale, country: $country)';
const cartFields = 'id totalQuantity';

export const createCart = (input: { lines: CartLineInput[]; buyerIdentity?: object }) =>
  storefrontApiClient<{ cartCreate: CartPayload | null }>({
    query: `mutation cartCreate($input: CartInput!, ${context}) ${inContext} {
      cartCreate(input: $input) {
        cart { ${cartFields} } userErrors { field message } warnings { code message target }
      }
    }`,
    variables: { input },
  });

export const getCart = (id: string) =>
  storefrontApiClient<{ cart: Cart | null }>({
    query: `query cart($id: ID!, ${context}) ${inContext} { cart(id: $id) { ${cartFields} } }`,
    variables: { id },
  });
