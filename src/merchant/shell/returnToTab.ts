import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@/routing/navigationRef';
import type { AdminTab } from '@/routing/routeParams';
import { areTabsOpen, merchantStack } from '@/routing/side';

/** Closes whatever lies over the admin tabs, as after a task that is done. The tabs stay as they were. */
export function returnToTab(screen: AdminTab) {
  if (!areTabsOpen()) return;
  const action = StackActions.popTo('AdminBottomNavigator', { screen });
  navigationRef.dispatch({ ...action, target: merchantStack()?.key });
}
