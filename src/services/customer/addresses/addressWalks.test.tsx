import NiceModal from '@ebay/nice-modal-react';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';
import { CustomerSubscription } from '@/navigation/watchers/CustomerSubscription';
import { queryClient } from '@/services/clients/queryClient';
import { getCustomer } from '@/stores/appStore';
import { comeToRest } from '@/testing/comeToRest';
import { useDemoShop } from '@/testing/demoShop';
import { takeWalks, type Pick } from '@/testing/walks';
import { endTokens, newTokens, personByEmail } from '../../../../demo/accounts/people';
import { readCustomerAnew } from '../readCustomer';
import { handleLogin, handleLoginWithTokens } from '../signIn';
import { addressesOf } from './addressBook';
import { deleteAddress, saveAddress } from './addressChanges';
import { countryOf } from './countryCodes';

jest.mock('@/routing/navigationRef', () => ({
  ...jest.requireActual('@/routing/navigationRef'),
  navigationRef: { isReady: () => true, getCurrentRoute: () => ({ name: 'AddAddressScreen' }) },
}));
const demo = useDemoShop();
const ADA = 'ada@quenlo.test';
const GRACE = 'grace@quenlo.test';

/** Whether the sign-in sheet is open. */
let isAsked = false;

interface Book {
  signIn: (email: string) => Promise<unknown>;
  /** By street: what Ada was told last of an address, its city or that it is gone. */
  told: Record<string, string | undefined>;
  added: number;
  change: Promise<unknown>;
}

const written = (address1: string, city: string) => ({
  ...{ firstName: 'Ada', lastName: 'L', company: '', address1, address2: '', city, zip: '75001' },
  ...{ country: countryOf('France'), phone: '+33123456789' },
});
const streets = (list: { address1?: string | null; city?: string | null }[]) =>
  list.map(({ address1, city }) => `${address1}, ${city}`).toSorted();
const inShop = () => personByEmail(ADA)!.addresses;

/** One change at a time, as the screens allow. */
const change = (act: (book: Book, pick: Pick) => Promise<unknown>) => (book: Book, pick: Pick) => {
  if (getCustomer().email === ADA && queryClient.isMutating() === 0) book.change = act(book, pick);
};
const save = async (book: Book, pick: Pick, street: string, id?: string) => {
  const city = pick(['Paris', 'Lyon', 'Nice']);
  const isDefault = pick([true, false]);
  const { address } = await saveAddress({ id, address: written(street, city), isDefault });
  if (address) book.told[street] = city;
  else delete book.told[street]; // whoever reads that it may have failed expects nothing
};

takeWalks<Book>('the address book keeps what its owner was told', {
  count: 6,
  begin: async (pick) => {
    demo.reset();
    const signIn = pick([
      (email: string) => handleLogin({ email, password: 'demo1234' }),
      (email: string) => handleLoginWithTokens(newTokens(personByEmail(email)!)),
    ]);
    jest.spyOn(NiceModal, 'show').mockImplementation(async (_sheet, args) => {
      isAsked = true;
      await signIn(pick([ADA, ADA, GRACE])).catch(() => {});
      isAsked = false;
      (args as { onEnd: () => void }).onEnd();
    });
    await signIn(ADA);
    render(
      <QueryClientProvider client={queryClient}>
        <CustomerSubscription />
      </QueryClientProvider>,
    );
    await comeToRest();
    return { signIn, told: {}, added: 0, change: Promise.resolve() };
  },
  steps: {
    add: change((book, pick) => save(book, pick, `${(book.added += 1)} Rue Neuve`)),
    edit: change(async (book, pick) => {
      const [address] = addressesOf(getCustomer());
      if (address) await save(book, pick, address.address1!, address.id);
    }),
    delete: change(async ({ told }) => {
      const [, address] = addressesOf(getCustomer()); // the first one is the default, and stays
      if (!address) return;
      const { id, address1 } = address;
      if (await deleteAddress(id)) told[address1!] = undefined;
      else delete told[address1!];
    }),
    'look again': readCustomerAnew,
    'an hour passes': () => endTokens('accounts'),
    'a month passes': () => isAsked || endTokens(),
  },
  hit: [
    ...['customerAddressCreate', 'customerAddressUpdate', 'customerAddressDelete', 'queryCustomer'],
    ...['customerDefaultAddressUpdate', 'customerAccessTokenRenew'],
  ]
    .map((operation): object => ({ operation }))
    .concat({ path: '/customer/api/' }, { path: 'make-refresh-token' }),
  judge: async ({ signIn, told, change: last }) => {
    await last;
    await comeToRest();
    await signIn(ADA);
    await comeToRest();
    expect(streets(addressesOf(getCustomer()))).toEqual(streets(inShop()));
    for (const [street, city] of Object.entries(told)) {
      const stored = inShop().filter(({ address1 }) => address1 === street);
      expect([street, ...stored.map((address) => address.city)]).toEqual(
        city ? [street, city] : [street],
      );
    }
  },
  end: async () => {
    screen.unmount();
    await comeToRest();
  },
});
