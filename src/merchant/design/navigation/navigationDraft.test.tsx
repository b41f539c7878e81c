/*
 * Runs the navigation editors' hooks against the demo server and looks at three things together:
 * the drafts in the store, the flags of the hook and the requests that were sent. `editor` renders
 * the hook, enters a shop and waits for its navigation; then `demo.rule` slows, breaks or replaces
 * a single answer. The tests cover what may happen to edits around a save: a change of shop, a
 * second save, a new reading, a failure.
 */
import NiceModal from '@ebay/nice-modal-react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { queryClient } from '@/services/clients/queryClient';
import { useAdminNavigationStore } from '@/stores/adminNavigation';
import type { SideMenuItem } from '@/stores/navigation';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { mountToastHost } from '@/stores/toast';
import { useDemoShop } from '@/testing/demoShop';
import { newToken } from '../../../../demo/admin/access';
import type { Domain } from '../../../../demo/data/shops';
import { hosts } from '../../../../demo/hosts';
import { enterShop } from '../../services/enterShop';
import { navigationDocument } from './navigationDocument';
import { formatAdminNavigation } from './navigationForm';
import { useAdminNavigation } from './useAdminNavigation';
import { useBottomBarTabs } from './useBottomBarTabs';

const demo = useDemoShop({ started: false });
const PATH = 'app-design/navigations';
const SAVES = { method: 'PUT', path: PATH };
const store = () => useAdminNavigationStore.getState();
const keys = () => store().bottomBarDraft.data?.map(({ key }) => key);
/**
 * Replaces the tabs with bare keys, which is an unsaved edit as long as they differ from what was
 * read.
 */
const setTabs = (...tabs: string[]) =>
  act(() => store().setBottomBarDraft({ data: tabs.map((key) => ({ key })) }));

// Both stores outlive a test, so an open shop or a leftover draft would leak into the next one.
beforeEach(() => {
  useShopAdminStore.setState(useShopAdminStore.getInitialState());
  store().clearNavigationDraft();
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <BottomSheetModalProvider>
      <NiceModal.Provider>{children}</NiceModal.Provider>
    </BottomSheetModalProvider>
  </QueryClientProvider>
);

const enter = (domain: Domain) =>
  act(() =>
    enterShop(
      { shopify_domain: domain, access_token: newToken(domain) },
      { shopify_domain: domain, theme_id: 1 },
    ),
  );

/**
 * The hook is rendered before a shop is entered. What comes back is the holder of the result, so
 * tests must read `current` anew after each step.
 */
async function editor() {
  const { result } = await renderHookAsync(useAdminNavigation, { wrapper });
  await enter(hosts.shop);
  await waitFor(() => expect(result.current.adminNavigation).toBeDefined());
  return result;
}

test('a slow save of one shop never meets the next one', async () => {
  const hook = await editor();
  setTabs('cart', 'search', 'account');
  // Holds the first save long enough for the shop to change while it is under way.
  demo.rule({ ...SAVES, times: 1, delay: 400 });
  const saving = hook.current.onUpdateAdminNavigation();
  // The request must have left before the next shop is entered, else the test would not show a
  // save that is overtaken.
  await waitFor(() => expect(demo.requests(SAVES)).toHaveLength(1));
  expect(hook.current.isUpdateNavigation).toBe(true);

  await enter(hosts.garden);
  await waitFor(() => expect(hook.current.adminNavigation).toBeDefined());
  // The first save is still running here, but the second shop must not look busy because of it.
  expect([hook.current.isUpdateNavigation, navigationDocument.isSaving()]).toEqual([false, false]);
  // Taken before the late answer, to show afterwards that the answer did not replace the second
  // shop's tabs.
  const own = keys();
  await act(() => saving);
  expect(hook.current.isChangeData).toBe(false);
  expect(keys()).toEqual(own);

  await act(() => hook.current.onUpdateAdminNavigation('side_menu'));
  // Each request has to name its own shop, and the second has to carry the second shop's tabs, not
  // the three set above.
  const [first, second] = demo.requests(SAVES);
  expect([first!.query.shopify_domain, second!.query.shopify_domain]).toEqual([
    hosts.shop,
    hosts.garden,
  ]);
  const sent = second!.body as { bottom_bar: { data: { key: string }[] } };
  expect(sent.bottom_bar.data.map(({ key }) => key)).toEqual(own);
});

// Both sections start out switched on. If the second save put back the side menu as it was before
// the first one, `side_menu` would end up `true`.
test('two changes at once are both saved', async () => {
  const hook = await editor();
  await act(() =>
    Promise.all([
      hook.current.onUpdateAdminNavigation('side_menu'),
      hook.current.onUpdateAdminNavigation('bottom_bar'),
    ]),
  );
  const { side_menu, bottom_bar } = hook.current.adminNavigation!;
  expect([side_menu.is_enabled, bottom_bar.is_enabled]).toEqual([false, false]);
});

test('reading the same shop again keeps unsaved edits; a save leaves the answer in their place', async () => {
  const hook = await editor();
  setTabs('cart', 'search', 'account');
  await act(() => queryClient.invalidateQueries());
  // The second GET proves that the navigation was really read again, and not just that nothing
  // happened.
  await waitFor(() => expect(demo.requests({ method: 'GET', path: PATH })).toHaveLength(2));
  expect(keys()).toEqual(['cart', 'search', 'account']);
  expect(hook.current.isChangeData).toBe(true);

  // The answer differs from what is sent and has no side menu at all, so the drafts show whose
  // version they hold.
  const answer = { bottom_bar: { is_enabled: true, data: [{ key: 'orders', order: 0 }] } };
  act(() => store().setSideMenuDraft({ background_image: 'https://cdn.test/old.png' }));
  demo.rule({ ...SAVES, times: 1, body: { status: true, data: answer } });
  await act(() => hook.current.onUpdateAdminNavigation());
  expect(keys()).toEqual(['orders']);
  // The missing side menu is filled from the empty navigation, and the old picture goes with it.
  expect(store().sideMenuDraft.background_image).toBe('');
  expect(hook.current.isChangeData).toBe(false);
});

test('a picture that arrives during a save is still there to be saved', async () => {
  const hook = await editor();
  setTabs('cart', 'search', 'account');
  demo.rule({ ...SAVES, times: 1, delay: 100 });
  const saving = hook.current.onUpdateAdminNavigation();
  const background_image = 'https://cdn.test/new.png';
  // Set after the save has begun but before its answer, so it is not part of what was sent.
  act(() => store().setSideMenuDraft({ background_image }));
  await act(() => saving);
  expect(store().sideMenuDraft.background_image).toBe(background_image);
  // The answer must neither overwrite the picture nor count it as saved. The next save then
  // carries it.
  expect(hook.current.isChangeData).toBe(true);

  await act(() => hook.current.onUpdateAdminNavigation());
  expect(demo.requests(SAVES)[1]!.body).toMatchObject({ side_menu: { background_image } });
  expect(hook.current.isChangeData).toBe(false);
});

test('the server gets the order, the switched section and its own titles back, and no ids of ours', async () => {
  const hook = await editor();
  // Kept in the order of the server, as the later checks compare with it.
  const entries = store().sideMenuDraft.data ?? [];
  act(() => store().setSideMenuDraft({ data: [...entries].reverse() }));
  expect(hook.current.isChangeData).toBe(true);
  await act(() => hook.current.onUpdateAdminNavigation('bottom_bar'));

  const { bottom_bar, side_menu } = demo.requests(SAVES)[0]!.body as Record<
    string,
    { is_enabled: boolean; data: SideMenuItem[] }
  >;
  // The named section is sent already switched; the other keeps its state.
  expect([bottom_bar!.is_enabled, side_menu!.is_enabled]).toEqual([false, true]);
  // "Shop" is the merchant's own title, which no edit here touched. A tab without one is sent with
  // its key and order alone.
  expect(bottom_bar!.data.slice(1, 3)).toEqual([
    { key: 'collection', title: 'Shop', order: 1 },
    { key: 'wishlist', order: 2 },
  ]);
  expect(side_menu!.data.map(({ title }) => title)).toEqual(
    entries.map(({ title }) => title).reverse(),
  );
  // `order` counts from 0 by the new places, so the reversed list gets 0, 1, 2 and so on, not the
  // old numbers reversed.
  expect(side_menu!.data.map(({ order }) => order)).toEqual(entries.map((_entry, index) => index));
  // The ids are made up while formatting, to tell entries apart in the editors, and have to be
  // left out on the way back.
  expect(side_menu!.data.some((entry) => 'id' in entry)).toBe(false);
});

// Three ways to fail: a bad status, a good status without a navigation, and no answer at all. All
// of them must reject, tell the merchant and leave the edits.
test.each([
  ['a server error', { status: 500 }],
  ['an answer without the navigation', { body: { status: true, data: null } }],
  ['a broken line', { lost: true }],
])('after %s every edit is there for another try', async (_case, trouble) => {
  const show = jest.fn();
  const unmountHost = mountToastHost({ show, close: () => {} });
  const hook = await editor();
  setTabs('cart', 'search', 'account');
  demo.rule({ ...SAVES, times: 1, ...trouble });
  await act(() => expect(hook.current.onUpdateAdminNavigation()).rejects.toBeInstanceOf(Error));
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ variant: 'danger' }));
  expect(keys()).toEqual(['cart', 'search', 'account']);

  // The rule was good for one request, so the same edits get through this time.
  await act(() => hook.current.onUpdateAdminNavigation());
  expect(hook.current.isChangeData).toBe(false);
  unmountHost();
});

test('a navigation that could not be read is never saved over, and can be read again', async () => {
  // Fails one reading, so that the later `refetch` can succeed.
  demo.rule({ method: 'GET', path: PATH, times: 1, status: 500 });
  const { result } = await renderHookAsync(useAdminNavigation, { wrapper });
  await enter(hosts.shop);
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  await act(() =>
    expect(result.current.onUpdateAdminNavigation('side_menu')).rejects.toBeInstanceOf(Error),
  );
  // The save has to be refused before a request is made, because the drafts don't hold what the
  // shop has.
  expect(demo.requests(SAVES)).toHaveLength(0);

  act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.adminNavigation?.side_menu.data).not.toHaveLength(0));
});

test.each([
  ['a refusal', { status: false }],
  ['a web page', '<!doctype html>'],
])('with %s in place of the home screens their tabs stay in the bar', async (_case, body) => {
  // Has no `times`, so the home screens stay unreadable for the whole test.
  demo.rule({ method: 'GET', path: 'admin/v3/app-design/screens', body });
  await editor();
  const { result } = await renderHookAsync(useBottomBarTabs, { wrapper });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  const before = keys()!;
  await act(async () => result.current.reorder(result.current.shown.toReversed()));
  // Sorted on both sides: the order may change, but no tab may get lost, also none whose home
  // screen is unknown.
  expect(keys()!.toSorted()).toEqual(before.toSorted());
});

// Ids come from title and link, and a repeated one gets a "+": "Wear screen=1", "Home screen=1",
// "Home screen=1+". Reversed, the first "Home" met gets the plain id again, so the ids come out as
// both homes, then "Wear".
test('an entry that is being edited is found again when others have changed their order', () => {
  const data = ['Wear', 'Home', 'Home'].map((title) => ({ title, redirect_to: 'screen=1' }));
  const idsOf = (entries: SideMenuItem[]) =>
    formatAdminNavigation({ side_menu: { data: entries } }).side_menu.data!.map(({ id }) => id);
  const [wear, ...homes] = idsOf(data);
  expect(idsOf([...data].reverse())).toEqual([...homes, wear]);
  expect(new Set(homes).size).toBe(2);
});
