import { useSyncExternalStore } from 'react';
import { firstRoute } from './homeScreen';
import { navigationRef, rootStack } from './navigationRef';

/** The root routes that only merchants see. All others are the shop's. */
const merchantRoutes = [
  'PreviewNavigator',
  'SplashScreen',
  'CameraScreen',
  'CrispChatScreen',
] as const;
export type MerchantRoute = (typeof merchantRoutes)[number];

export const isMerchantRoute = (name: string) => merchantRoutes.some((route) => route === name);

/** The front route of the root stack tells which side a person is on. */
export function isMerchantInFront() {
  const root = rootStack();
  return isMerchantRoute(root?.routes[root.index]?.name ?? firstRoute());
}

const followScreens = (follow: () => void) => navigationRef.addListener('state', follow);
export const useMerchantInFront = () => useSyncExternalStore(followScreens, isMerchantInFront);

/** The merchants' own stack, in front or below a shop that they look at; nothing before it has opened. */
export const merchantStack = () =>
  rootStack()?.routes.find(({ name }) => name === 'PreviewNavigator')?.state;

/** A shop's admin tabs are open, whatever lies over them. */
export const areTabsOpen = () =>
  Boolean(merchantStack()?.routes.some(({ name }) => name === 'AdminBottomNavigator'));
