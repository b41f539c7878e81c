/*
 * Supplies the accounts that the demo shop knows, each in a different state: one with a wishlist
 * and orders in many stages, one with a long history and several addresses, one with a filled
 * cart, one still to be activated, and some that are nearly empty. Products are named by handle
 * throughout, in wishlists, carts and orders. Those handles are plain strings which the compiler
 * does not compare with the range, so renaming a product means searching here too. The two largest
 * accounts are constants of their own, and the exported list puts them among the others.
 */
import type { AddressInput } from '../accounts/addresses';
import type { OrderData } from '../accounts/orders';
import { longHistory } from './orderHistory';

/**
 * Only the name, the email, the password and the two lists are required. Whatever else an account
 * lacks is simply left out, so readers have to expect undefined there.
 */
export interface CustomerData {
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  /**
   * May be null as well as absent, so a check against undefined alone does not cover an account
   * without a phone.
   */
  phone?: string | null;
  acceptsMarketing?: boolean;
  /**
   * No customer in this list states when the account was made or changed, so code that shows or
   * sorts by these dates needs a value of its own to fall back on.
   */
  createdAt?: string;
  updatedAt?: string;
  tags?: string[];
  /**
   * Set for the one account that is still waiting for its customer to choose a password.
   */
  activationToken?: string;
  /** Handles of products, newest first. */
  wishlist?: string[];
  /** What they have put into the cart on another device: pieces by product handle. */
  cart?: Record<string, number>;
  /**
   * Required even when there are none: an account without addresses says so with an empty list,
   * and readers can loop without a check. The same holds for the orders.
   */
  addresses: AddressInput[];
  orders: OrderData[];
}

/** The customer whom the read-me names. */
const ada: CustomerData = {
  email: 'ada@quenlo.test',
  password: 'demo1234',
  firstName: 'Ada',
  lastName: 'Lindholm',
  phone: '+15035550142',
  acceptsMarketing: true,
  tags: ['vip'],
  wishlist: ['wool-throw', 'table-lamp'],
  addresses: [
    {
      firstName: 'Ada',
      lastName: 'Lindholm',
      address1: '18 Mill Road',
      address2: 'Apt 4',
      city: 'Portland',
      province: 'Oregon',
      zip: '97205',
      country: 'United States',
      phone: '+15035550142',
    },
    {
      firstName: 'Ada',
      lastName: 'Lindholm',
      company: 'Studio Lindholm',
      address1: 'Lindenstraße 12',
      city: 'Berlin',
      zip: '10969',
      country: 'Germany',
      phone: '+493055501420',
    },
  ],
  orders: [
    {
      number: 1042,
      placedAt: '2025-12-18T16:20:00Z',
      items: { 'ceramic-mug': 2, 'soy-candle': 1 },
      status: 'UNFULFILLED',
    },
    {
      number: 1038,
      placedAt: '2025-12-09T08:05:00Z',
      items: { 'wool-throw': 1 },
      status: 'IN_PROGRESS',
      shipment: 'IN_TRANSIT',
    },
    {
      number: 1029,
      placedAt: '2025-11-02T19:45:00Z',
      items: { 'linen-shirt': 1, 'canvas-tote': 1, 'organic-tee': 3 },
      status: 'FULFILLED',
      shipment: 'DELIVERED',
      discount: { code: 'WELCOME10', percentage: 10 },
    },
    {
      number: 1017,
      placedAt: '2025-09-21T11:10:00Z',
      items: { 'table-lamp': 1, 'stoneware-vase': 1 },
      status: 'PARTIALLY_FULFILLED',
      shipment: 'OUT_FOR_DELIVERY',
    },
    {
      number: 1009,
      placedAt: '2025-07-30T14:00:00Z',
      items: { 'canvas-sneakers': 1 },
      status: 'UNFULFILLED',
      cancelled: 'CUSTOMER',
    },
  ],
};

/** Has bought for years, and moved a few times. */
const nora: CustomerData = {
  email: 'nora@quenlo.test',
  password: 'demo1234',
  firstName: 'Nora',
  lastName: 'Yılmaz',
  phone: '+14165550117',
  addresses: [
    {
      firstName: 'Nora',
      lastName: 'Yılmaz',
      address1: '40 Queen Street West',
      city: 'Toronto',
      province: 'Ontario',
      zip: 'M5H 2M5',
      country: 'Canada',
      phone: '+14165550117',
    },
    // as Shopify named the country for some time
    {
      firstName: 'Nora',
      lastName: 'Yılmaz',
      address1: 'Atatürk Bulvarı 12',
      city: 'Çankaya',
      province: 'Ankara',
      zip: '06420',
      country: 'Türkiye',
      phone: '+903125550117',
    },
    // without its state
    {
      firstName: 'Nora',
      lastName: 'Yılmaz',
      address1: '200 Lake Street',
      city: 'Chicago',
      zip: '60601',
      country: 'United States',
      phone: '+13125550117',
    },
    {
      firstName: 'Nora',
      lastName: 'Yılmaz',
      address1: 'Jungfernstieg 7',
      city: 'Hamburg',
      zip: '20354',
      country: 'Germany',
      phone: '+494055501170',
    },
  ],
  orders: longHistory,
};

/**
 * The emails differ from entry to entry, and a new one should keep to that if accounts are to be
 * told apart by email. Importers share these very objects, so a change made to an entry in place
 * is seen by all of them.
 */
export const customers: CustomerData[] = [
  ada,
  {
    email: 'grace@quenlo.test',
    password: 'demo1234',
    firstName: 'Grace',
    lastName: 'Moreau',
    cart: { 'wool-throw': 1, 'soy-candle': 2 },
    addresses: [],
    orders: [],
  },
  // was invited and has not chosen a password yet
  {
    email: 'invited@quenlo.test',
    password: '',
    firstName: 'Ivo',
    lastName: 'Berg',
    activationToken: 'demo-activation',
    addresses: [],
    orders: [],
  },
  nora,
  // works in the shop, which keeps its own people out of the loyalty programme
  {
    email: 'otto@quenlo.test',
    password: 'demo1234',
    firstName: 'Otto',
    lastName: 'Brandt',
    addresses: [],
    orders: [],
  },
  // comes in every day
  {
    email: 'mila@quenlo.test',
    password: 'demo1234',
    firstName: 'Mila',
    lastName: 'Novak',
    addresses: [],
    orders: [],
  },
];
