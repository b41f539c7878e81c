import { randomUUID } from 'node:crypto';
import type { Field, Fields } from '../graphql/engine';
import { noMetafields } from '../storefront/metafields';
import { addressChanges, slip, unknownAddress, type Slip } from './addressChanges';
import { addressFields, isAddress } from './addresses';
import { orderFields, ordersBy } from './orders';
import {
  addPerson,
  customerByToken,
  personByEmail,
  personById,
  signIn,
  type Person,
} from './people';

const month = 30 * 86_400_000;
const tokenOf = (accessToken: string) => ({
  accessToken,
  expiresAt: new Date(Date.now() + month).toISOString(),
});

const fail = (...slips: Slip[]) => ({ customerUserErrors: slips, userErrors: slips });
const done = (members: object = {}) => ({ ...members, ...fail() });

const stranger = slip('UNIDENTIFIED_CUSTOMER', 'input', 'Unidentified customer');

const passwordSlips = (password: string) => {
  if (password.length < 5)
    return [slip('TOO_SHORT', 'input.password', 'Password is too short (minimum is 5 characters)')];
  if (password !== password.trim())
    return [
      slip(
        'PASSWORD_STARTS_OR_ENDS_WITH_WHITESPACE',
        'input.password',
        'Password cannot start or end with whitespace',
      ),
    ];
  return [];
};

const emailSlips = (email: string) => {
  if (!/^\S+@\S+\.\S+$/.test(email)) return [slip('INVALID', 'input.email', 'Email is invalid')];
  const known = personByEmail(email);
  if (known?.activationToken) {
    const message = `We have sent an email to ${email}, please click the link included to verify your email address.`;
    return [slip('CUSTOMER_DISABLED', 'input.email', message)];
  }
  return known ? [slip('TAKEN', 'input.email', 'Email has already been taken')] : [];
};

/** A mutation for the customer whose token comes with it. */
const own =
  (change: (person: Person, args: any) => object): Field =>
  (_, args) => {
    const person = customerByToken(args.customerAccessToken);
    if (!person)
      return fail(slip('TOKEN_INVALID', 'customerAccessToken', 'Customer does not exist'));
    person.updatedAt = new Date().toISOString();
    const result: { slips?: Slip[] } = change(person, args);
    const slips = result.slips?.map((each) =>
      each.code === unknownAddress ? { ...each, code: 'NOT_FOUND' } : each,
    );
    return slips ? fail(...slips) : done(result);
  };

const ownAddresses = Object.fromEntries(
  Object.entries(addressChanges).map(([name, change]) => [name, own(change)]),
);

/** The customers' part of the Storefront API. */
export const customerFields: Fields = {
  QueryRoot: {
    customer: (_, { customerAccessToken }) => customerByToken(customerAccessToken),
  },
  Mutation: {
    ...ownAddresses,
    customerAccessTokenCreate: (_, { input }) => {
      const person = personByEmail(input.email);
      const right = person?.password && person.password === input.password;
      return right
        ? done({ customerAccessToken: tokenOf(signIn(person, 'storefront')) })
        : fail(stranger);
    },
    customerAccessTokenRenew: own((_, { customerAccessToken }) => ({
      customerAccessToken: tokenOf(customerAccessToken),
    })),
    customerActivate: (_, { id, input }) => {
      const person = personById(id);
      if (!person) return fail(slip('NOT_FOUND', 'id', 'Customer does not exist'));
      if (!person.activationToken)
        return fail(slip('ALREADY_ENABLED', 'input', 'Customer already enabled'));
      if (person.activationToken !== input.activationToken)
        return fail(slip('TOKEN_INVALID', 'input.activationToken', 'Invalid activation token'));
      const slips = passwordSlips(input.password);
      if (slips.length) return fail(...slips);
      person.password = input.password;
      delete person.activationToken;
      return done({
        customer: person,
        customerAccessToken: tokenOf(signIn(person, 'storefront')),
      });
    },
    customerCreate: (_, { input }) => {
      const slips = [...emailSlips(input.email), ...passwordSlips(input.password)];
      return slips.length ? fail(...slips) : done({ customer: addPerson(input) });
    },
    customerDefaultAddressUpdate: own((person, { addressId }) => {
      const address = person.addresses.find((each) => isAddress(each, addressId));
      if (!address) return { slips: [slip('NOT_FOUND', 'addressId', 'Address does not exist')] };
      person.defaultAddress = address;
      return { customer: person };
    }),
    customerRecover: (_, { email }) =>
      personByEmail(email)
        ? done()
        : fail(slip('UNIDENTIFIED_CUSTOMER', 'email', 'Could not find customer')),
    customerUpdate: own((person, { customer }) => {
      const other = customer.email && personByEmail(customer.email);
      if (other && other !== person)
        return { slips: [slip('TAKEN', 'customer.email', 'Email has already been taken')] };
      return { customer: Object.assign(person, customer) };
    }),
  },
  Customer: {
    ...noMetafields,
    displayName: ({ email, firstName, lastName }: Person) =>
      [firstName, lastName].filter(Boolean).join(' ') || email,
    numberOfOrders: ({ orders }: Person) => String(orders.length),
    orders: ordersBy,
  },
  MailingAddress: {
    ...addressFields,
    id: ({ id }) => `${id}&customer_access_token=${randomUUID()}`,
    countryCodeV2: ({ countryCode }) => countryCode,
  },
  ...orderFields,
};
