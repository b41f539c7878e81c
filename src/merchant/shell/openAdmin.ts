import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import {
  dispatchToRoot,
  navigationRef,
  rootStack,
  setRootRoutes,
  type RouteToBe,
} from '@/routing/navigationRef';
import type { AdminTab } from '@/routing/routeParams';
import { merchantStack } from '@/routing/side';

/**
 * Shows the shop's admin tabs, from wherever a merchant signed in or ended a task. They stand above the list of
 * shops and nothing else: "back" leads to that list, not through a sign-in that is done.
 */
export function openAdmin(screen: AdminTab = 'DashboardScreen') {
  const stack = merchantStack() as NavigationState | undefined;
  const routeOf = (name: string): RouteToBe =>
    stack?.routes.find((route) => route.name === name) ?? { name };
  const routes = [
    routeOf('PreviewScreen'),
    { ...routeOf('AdminBottomNavigator'), params: { screen } },
  ];
  if (!stack) return setRootRoutes([{ name: 'PreviewNavigator', state: { routes, index: 1 } }]);
  // The same stack gets other routes: a browser then knows that its history has become shorter.
  const next = CommonActions.reset({ ...stack, routes, index: 1 } as NavigationState);
  navigationRef.dispatch({ ...next, target: stack.key });
  const { routes: all } = rootStack()!;
  if (all.length === 1) return undefined;
  // A root stack without its old key: a browser then lets the tabs take the camera's place in its history.
  const alone = { index: 0, routes: all.filter(({ name }) => name === 'PreviewNavigator') };
  return dispatchToRoot(CommonActions.reset(alone as PartialState<NavigationState>));
}
