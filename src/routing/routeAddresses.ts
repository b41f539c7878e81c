import type { NavigationState, PartialState } from '@react-navigation/native';
import { getHomeScreenDefault } from './homeScreen';
import { routeEntry } from './routes';

// oxlint-disable-next-line typescript/no-explicit-any -- parameters of every kind of screen
type Params = Record<string, any>;

function addressOfRoute(name: string, params: Params) {
  if (!name.startsWith('HomeScreen')) return routeEntry(name)?.address?.(params);
  const isFront = name === 'HomeScreen' || name === getHomeScreenDefault();
  return isFront ? '/' : `/home/${name.replace('HomeScreen-', '')}`;
}

type State = NavigationState | PartialState<NavigationState>;

/** The address of the screen in front, or of the nearest one below it that has one. */
export function addressOf(state: State): string | undefined {
  const front = state.index ?? state.routes.length - 1;
  // Behind a tab lies another tab, not what the shopper came from.
  const last = !state.type || state.type === 'stack' ? 0 : front;
  for (let index = front; index >= last; index -= 1) {
    const route = state.routes[index];
    const params: Params = route?.params ?? {};
    const inner: State | undefined =
      route?.state ??
      (params.screen ? { routes: [{ name: params.screen, params: params.params }] } : undefined);
    const address = (inner && addressOf(inner)) ?? (route && addressOfRoute(route.name, params));
    if (address) return address;
  }
  return undefined;
}
