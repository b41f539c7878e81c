import { DrawerActions, StackActions } from '@react-navigation/native';
import { shownTabs } from './bottomTabs';
import { getHomeScreenDefault } from './homeScreen';
import type { ParamsOf, RouteName } from './routeParams';
import { dispatchToRoot, navigationRef, rootStack, setRootRoutes } from './navigationRef';

const sideMenu = () => rootStack()?.routes.find(({ name }) => name === 'DrawerNavigator')?.state;

/** Whether the side menu has a screen of its own for that route. */
export const isDrawerScreen = (name: string) => sideMenu()?.routeNames?.includes(name) ?? false;

/** Goes back to the tabs and menu screens and shows that one of them. */
export function openDrawerScreen<Name extends RouteName | 'BottomTabScreen'>(
  screen: Name,
  params?: object,
) {
  if (!rootStack()) return;
  const target = sideMenu()?.key;
  // a menu that was left open, such as behind a push message's page, would cover it
  if (target) navigationRef.dispatch({ ...DrawerActions.closeDrawer(), target });
  dispatchToRoot(StackActions.popTo('DrawerNavigator', { screen, params }));
}

export function openTab<Name extends RouteName>(screen: Name, params?: ParamsOf<Name>) {
  openDrawerScreen('BottomTabScreen', { screen, params });
}

/** Goes to the home screen that the shop opens with; tells which screen of the drawer holds it. */
export function navigateToHomeScreen(): string {
  const home = getHomeScreenDefault();
  const tabs = shownTabs();
  const tab = tabs.find(({ screen }) => screen === home || screen === 'HomeScreen');
  if (tab) {
    openTab(tab.screen);
    return 'BottomTabScreen';
  }
  if (tabs.length === 0) openDrawerScreen(home);
  else openAboveDrawer(home);
  return home;
}

/** For a bottom bar without the home screen: it opens over the tabs. */
function openAboveDrawer(name: string) {
  const routes = rootStack()?.routes ?? [];
  const drawer = routes.findIndex((route) => route.name === 'DrawerNavigator');
  setRootRoutes([...routes.slice(0, drawer + 1), { name }]);
}
