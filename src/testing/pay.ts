import { act } from '@testing-library/react-native';
import { navigationRef } from '@/routing/navigationRef';

/** Opens a checkout, as far as the rest of the app can tell. Gives what closes it. */
export function pay() {
  const routes = [{ name: 'Home' }, { name: 'CheckoutScreen' }];
  const listeners = new Set<() => void>();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockImplementation(() => ({ routes }) as never);
  jest.spyOn(navigationRef, 'addListener').mockImplementation((_event, listener) => {
    listeners.add(listener as () => void);
    return () => void listeners.delete(listener as () => void);
  });
  return () => {
    routes.pop();
    act(() => listeners.forEach((tell) => tell()));
  };
}
