import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';

/** Whether the screen belongs to the side menu: one of its screens, or a tab among them. */
export function useIsInDrawer() {
  const navigation = use(NavigationContext);
  for (let level = navigation; level; level = level.getParent()) {
    const { type } = level.getState();
    if (type === 'drawer') return true;
    if (type === 'stack') return false;
  }
  return false;
}

/** Whether the side menu opened the screen: it stands beside the shop's first screen, without its tabs. */
export function useIsMenuPage() {
  const route = use(NavigationRouteContext);
  const state = use(NavigationContext)?.getState();
  return state?.type === 'drawer' && state.routes[0]?.key !== route?.key;
}
