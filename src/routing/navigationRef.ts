import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';

/** The whole navigation tree, for whoever stands outside the screens. The root's container binds it. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The root stack; nothing before the first screen shows. */
export const rootStack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Hands an action to the root stack, whichever navigator is in front. */
export const dispatchToRoot = (action: NavigationAction) =>
  navigationRef.dispatch({ ...action, target: rootStack()?.key });

export interface RouteToBe {
  name: string;
  /** Of a route that is there already. */
  key?: string;
  params?: object;
  /** The routes within it. */
  state?: object;
}

/** Gives the root stack these routes; those that it had keep their screens as they are. */
export function setRootRoutes(routes: RouteToBe[], index: number = routes.length - 1) {
  const root = rootStack();
  if (root) dispatchToRoot(CommonActions.reset({ ...root, routes, index }));
}
