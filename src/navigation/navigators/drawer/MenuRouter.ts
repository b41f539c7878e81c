import {
  DrawerRouter,
  type DrawerNavigationState,
  type DrawerRouterOptions,
  type ParamListBase,
} from '@react-navigation/native';

type State = DrawerNavigationState<ParamListBase>;

/**
 * The drawer's rules, and one for browsers. For a step back to the page before, the navigation container
 * asks the innermost screens first, and the tabs would go back among themselves, past the menu's page that
 * was seen last. Only a way of more than one step makes it restore the page as it was: so a visit to the
 * tabs counts twice.
 */
export function MenuRouter(options: DrawerRouterOptions): ReturnType<typeof DrawerRouter> {
  const router = DrawerRouter(options);
  if (options.backBehavior !== 'fullHistory') return router;
  return {
    ...router,
    getStateForAction(state, action, config) {
      const [before, last] = state.history.slice(-2);
      const isCounted =
        last?.type === 'route' && before?.type === 'route' && last.key === before.key;
      if (action.type === 'GO_BACK' && isCounted)
        return router.getStateForAction(
          { ...state, history: state.history.slice(0, -1) },
          action,
          config,
        );

      const next = router.getStateForAction(state, action, config) as State | null;
      const visit = next?.index === state.index ? undefined : next?.history.at(-1);
      const hasTabs = next?.routes[next.index]?.state !== undefined;
      return next && visit && hasTabs && action.type === 'NAVIGATE'
        ? { ...next, history: [...next.history, visit] }
        : next;
    },
  };
}
