import { StackActions } from '@react-navigation/native';
import { navigationRef, rootStack } from '@/routing/navigationRef';
import type { AdminTab } from '@/routing/routeParams';

/** Closes whatever lies over the admin tabs, as after a task that is done. The tabs stay as they were. */
export function returnToTab(screen: AdminTab) {
  const side = rootStack()?.routes.find(({ name }) => name === 'PreviewNavigator')?.state;
  if (!side?.routes.some(({ name }) => name === 'AdminBottomNavigator')) return;
  const action = StackActions.popTo('AdminBottomNavigator', { screen });
  navigationRef.dispatch({ ...action, target: side.key });
}
