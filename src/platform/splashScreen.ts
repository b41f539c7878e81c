import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** What the phone shows before the app can draw anything. */
export const splashScreen = {
  /** Before the first drawing: it stays until `hide`. */
  keep: () => void preventAutoHideAsync().catch(() => false),
  hide: () => void hideAsync().catch(() => undefined),
};
