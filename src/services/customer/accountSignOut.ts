import { CONFIG } from '@/config/config';
import type { CustomerHeadless } from '@/stores/appStore';
import { dueSignOuts, useOwedSignOuts } from '@/stores/owedSignOuts';
import { getShopInfo } from '@/stores/shopInfo';
import { useUtilsStore } from '@/stores/utilsStore';
import { once } from '@/utils/once';

/** Milliseconds: who wants to sign in meanwhile waits no longer than this for a page that does not come. */
const PATIENCE = 10_000;

type Session = Pick<CustomerHeadless, 'id_token' | 'accounts'>;

/**
 * Where the shop's customer accounts are, by the page on which people sign in: many have an address of the shop's own,
 * and know there alone who is signed in.
 */
export const accountsOf = (signInPage: string) =>
  /^([^?#]+\/authentication(?:\/\d+)?)\/oauth\/authorize\b/.exec(signInPage)?.[1];

/** The page that signs a shopper out of them. */
function pageOf({ id_token, accounts }: Session) {
  const usual = `${CONFIG.CUSTOMER_ACCOUNT_URL}/authentication/${getShopInfo()?.shop.id}`;
  return `${accounts ?? usual}/logout?${new URLSearchParams({ id_token_hint: id_token })}`;
}

const strikeOff = (page: string) =>
  useOwedSignOuts.setState(({ pages, entering }) => ({
    pages: pages.filter((each) => each !== page),
    entering: entering === page ? undefined : entering,
  }));

/** The accounts know a customer whom the app does not know, or no longer. */
export function oweSignOut(session: Session) {
  const page = pageOf(session);
  strikeOff(page);
  if (session.id_token) useOwedSignOuts.setState(({ pages }) => ({ pages: [...pages, page] }));
  return page;
}

/** The app knows the customer, too: nothing is owed until they sign out. */
export const dropSignOut = (session: Session) => strikeOff(pageOf(session));

/** The accounts know whoever signs in there at once. Unless the app gets to know them, they must forget them again. */
export async function enterFromAccounts<Result>(session: Session, enter: () => Promise<Result>) {
  const entering = oweSignOut(session);
  useOwedSignOuts.setState({ entering });
  try {
    return await enter();
  } finally {
    // a later sign-in may have taken its place
    if (useOwedSignOuts.getState().entering === entering)
      useOwedSignOuts.setState({ entering: undefined });
  }
}

/** How a sign-out page has ended; the accounts may refuse one for good, as with a token that is too old. */
type SignOutEnd = 'done' | 'refused' | 'unanswered';
const waiting = new Map<string, (end: SignOutEnd) => void>();

/** For whoever loads the pages. */
export const endSignOutPage = (page: string, end: SignOutEnd) => waiting.get(page)?.(end);

async function load(page: string) {
  const timer = setTimeout(() => endSignOutPage(page, 'unanswered'), PATIENCE);
  const end = await new Promise<SignOutEnd>((resolve) => waiting.set(page, resolve));
  clearTimeout(timer);
  waiting.delete(page);
  if (end === 'done') strikeOff(page);
  return end;
}

/** Loads the sign-out pages that are owed, out of sight; tells the worst of their ends. */
export const paySignOuts = once(async (): Promise<SignOutEnd> => {
  const pages = dueSignOuts(useOwedSignOuts.getState());
  if (pages.length === 0) return 'done';
  const { setUtilsStore } = useUtilsStore.getState();
  setUtilsStore({ isLogoutHeadless: true });
  const ends = await Promise.all(pages.map(load));
  setUtilsStore({ isLogoutHeadless: false });
  return (['unanswered', 'refused'] as const).find((end) => ends.includes(end)) ?? 'done';
});
