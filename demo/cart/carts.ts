import { randomUUID } from 'node:crypto';
import { kept } from '../state';
import type { Variant } from '../storefront/catalogue';

export interface Attribute {
  key: string;
  value: string;
}

export interface Line {
  id: string;
  variant: Variant;
  quantity: number;
  attributes: Attribute[];
}

interface Buyer {
  countryCode?: string | null;
  customerAccessToken?: string | null;
  email?: string | null;
  phone?: string | null;
}

export interface Cart {
  __typename: 'Cart';
  id: string;
  createdAt: string;
  updatedAt: string;
  lines: Line[];
  codes: string[];
  attributes: Attribute[];
  note: string;
  buyer: Buyer;
}

const all = () => kept('carts', () => new Map<string, Cart>());

export const cartById = (id: string) => all().get(id);
export const keepCart = (cart: Cart) => void all().set(cart.id, cart);
export const dropCart = ({ id }: Cart) => all().delete(id);

/** The checkout's address names a cart by its token and proves by the key that the visitor may see it. */
export const cartByToken = (token: string, key: string) =>
  cartById(`gid://shopify/Cart/${token}?key=${key}`);

/** A new cart; it is kept only once its first lines are known to be right. */
export const newCart = (members: Partial<Cart>): Cart => {
  const now = new Date().toISOString();
  const id = `gid://shopify/Cart/${randomUUID().replaceAll('-', '')}?key=${randomUUID().slice(0, 8)}`;
  return {
    __typename: 'Cart',
    id,
    createdAt: now,
    updatedAt: now,
    lines: [],
    codes: [],
    attributes: [],
    note: '',
    buyer: {},
    ...members,
  };
};
