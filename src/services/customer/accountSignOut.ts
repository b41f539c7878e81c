import { CONFIG } from '@/config/config';
import { useOwedSignOuts } from '@/stores/owedSignOuts';
import { getShopInfo } from '@/stores/shopInfo';
import { useUtilsStore } from '@/stores/utilsStore';
import { once } from '@/utils/once';

/** Milliseconds: who wants to sign in meanwhile waits no longer than this for a page that does not come. */
const PATIENCE = 10_000;

const getOwed = () => useOwedSignOuts.getState().pages;

/** The page that signs a shopper out of the shop's customer accounts. */
const pageOf = (id_token: string) =>
  `${CONFIG.CUSTOMER_ACCOUNT_URL}/${getShopInfo()?.shop.id}/auth/logout?${new URLSearchParams({ id_token_hint: id_token })}`;

/** The accounts know a customer whom the app does not know, or no longer. Returns what takes it back. */
export function oweSignOut(id_token: string) {
  const page = pageOf(id_token);
  const others = () => getOwed().filter((each) => each !== page);
  if (id_token) useOwedSignOuts.setState({ pages: [...others(), page] });
  return () => useOwedSignOuts.setState({ pages: others() });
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
  if (end === 'done')
    useOwedSignOuts.setState({ pages: getOwed().filter((each) => each !== page) });
  return end;
}

/** Loads all sign-out pages that are owed, out of sight; tells the worst of their ends. */
export const paySignOuts = once(async (): Promise<SignOutEnd> => {
  const pages = getOwed();
  if (pages.length === 0) return 'done';
  const { setUtilsStore } = useUtilsStore.getState();
  setUtilsStore({ isLogoutHeadless: true });
  const ends = await Promise.all(pages.map(load));
  setUtilsStore({ isLogoutHeadless: false });
  return (['unanswered', 'refused'] as const).find((end) => ends.includes(end)) ?? 'done';
});
