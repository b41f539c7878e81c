import { AppState, type AppStateStatus } from 'react-native';

/** Lets a test leave the app and come back to it: the answer tells the new state to all who listen from now on. */
export function appStates() {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  return (state: AppStateStatus) => {
    AppState.currentState = state;
    for (const tell of [...listeners]) tell(state);
  };
}
