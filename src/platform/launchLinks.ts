import { Linking } from 'react-native';

/** The addresses that the system opens the app with. */
export const launchLinks = {
  /** The one that started the app, if any. */
  first: (): Promise<string | null> => Linking.getInitialURL().catch(() => null),
  /** Tells those that come while the app runs, until the result is called. */
  watch: (onLink: (link: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => onLink(url));
    return () => subscription.remove();
  },
};
