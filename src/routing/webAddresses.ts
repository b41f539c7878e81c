import type {
  DocumentTitleOptions,
  LinkingOptions,
  NavigationState,
  ParamListBase,
  PartialState,
} from '@react-navigation/native';
import { translator } from '@/i18n/translator';
import { pageAddress } from '@/platform/pageAddress';
import { getShopInfo } from '@/stores/shopInfo';
import { findTab, navigateInApp } from './designLinks';
import { firstRoute, getHomeScreenDefault } from './homeScreen';
import { lookUpScreen, type RedirectTarget } from './linkRoutes';
import { navigationRef, rootStack } from './navigationRef';
import { addressOf } from './routeAddresses';
import { formatShopifyUrl } from './shopAddress';
import { needsSignIn } from './signIn';

/** An address of the app reads like one of the shop's website: /products/linen-shirt?variant=42. */
export function linkOf(address: string): RedirectTarget {
  const { redirectPage, resourceId, params } = formatShopifyUrl(`https://shop${address}`);
  const query = new URLSearchParams(/\?([^#]*)/.exec(address)?.[1]);
  const variant = query.get('variant') ?? undefined;
  const url = query.get('url') ?? undefined;
  return { redirectPage, redirectId: resourceId, params: { ...params, variant, url } };
}

type Screens = PartialState<NavigationState>;

/** The screens to stand on each other at an address; none for the home page and what only opens a sheet. */
function screensAt(address: string): Screens | undefined {
  if (firstRoute() !== 'DrawerNavigator') return undefined;
  const link = linkOf(address);
  const route = lookUpScreen(link);
  const tab = findTab(link);
  const screen = tab?.screen ?? route?.screen;
  if (!route || !screen || needsSignIn(screen)) return undefined;
  const inner = route.options as { screen?: string } | undefined;
  if (!tab && needsSignIn(inner?.screen)) return undefined;
  if (screen === getHomeScreenDefault()) return undefined;
  const home = { name: 'DrawerNavigator' };
  if (!tab) return { routes: [home, { name: screen, params: route.options }] };
  const params = tab.screen === route.screen ? route.options : undefined;
  return {
    routes: [{ ...home, params: { screen: 'BottomTabScreen', params: { screen, params } } }],
  };
}

/** In a browser: the screens with which the shop opens at the page's address. */
export const startScreens = () => {
  const address = pageAddress();
  return address ? screensAt(address) : undefined;
};

/** In a browser: opens what the page's address names and no screen shows, such as the sign-in sheet. */
export function followStartAddress() {
  const address = pageAddress();
  if (!address || startScreens() || firstRoute() !== 'DrawerNavigator') return;
  const link = linkOf(address);
  if (link.redirectPage !== 'home') navigateInApp(link);
}

/** Between tabs a phone's back button leads to the first one, a browser's to the page before. */
export const backBehavior = pageAddress() === undefined ? 'initialRoute' : 'fullHistory';

/** Where "Back" leads before a shop is open: a route that no navigator has is left alone. */
const NOWHERE: Screens = { routes: [{ name: 'nowhere' }] };

/** For the navigation container. In a browser it keeps the page's address in step with the screens. */
export const linking: LinkingOptions<ParamListBase> = {
  enabled: pageAddress() !== undefined,
  prefixes: [],
  // At the start the shop's design isn't there yet: the root stack reads the address when it opens.
  getStateFromPath: (path) => {
    if (rootStack()) return screensAt(path) ?? { routes: [{ name: firstRoute() }] };
    return navigationRef.current ? NOWHERE : undefined;
  },
  getPathFromState: (state) => addressOf(state) ?? '/',
};

/** For the navigation container: what a browser's tab is called. */
export const documentTitle: DocumentTitleOptions = {
  enabled: linking.enabled,
  formatter: (options) =>
    [options?.title && translator.t(options.title), getShopInfo()?.shop.name]
      .filter(Boolean)
      .join(' · ') || 'Quenlo',
};
