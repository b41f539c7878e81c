import { Linking } from 'react-native';
import { wasRestarted } from './restart';

/** The system names the link that started the app for as long as the app runs, over restarts of its own. */
let isTold = wasRestarted();

/** The addresses that the system opens the app with. */
export const launchLinks = {
  /** The one that started the app, if any; told once. */
  async first(): Promise<string | null> {
    const isOld = isTold;
    isTold = true;
    return isOld ? null : Linking.getInitialURL().catch(() => null);
  },
  /** Tells those that come while the app runs, until the result is called. */
  watch: (onLink: (link: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => onLink(url));
    return () => subscription.remove();
  },
};
