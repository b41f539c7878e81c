import { Linking, Platform } from 'react-native';
import { ledHere } from './ledHere';
import { wasRestarted } from './restart';

/** The system names the link that opened the app's window for as long as that stands, over restarts of the script. */
let isTold = wasRestarted();
/** The newest one that came before anybody could follow it, such as while the app waited for its line. */
let early: string | undefined;
const wait = () =>
  Linking.addEventListener('url', ({ url }) => {
    early = url;
  });
let waiting = wait();

/** The addresses that the system opens the app with. */
export const launchLinks = {
  /** The one that led people here, if any; told once. */
  async first(): Promise<string | null | undefined> {
    const [link, isOld] = [early, isTold];
    early = undefined;
    isTold = true;
    return link ?? (isOld ? null : Linking.getInitialURL().catch(() => null));
  },
  /** Tells those that come while the app runs, until the result is called. */
  watch: (onLink: (link: string) => void): (() => void) => {
    waiting.remove();
    const subscription = Linking.addEventListener('url', ({ url }) => {
      ledHere.note();
      isTold = true; // Android names the newest one
      onLink(url);
    });
    return () => subscription.remove();
  },
  /** The system may close the window and keep the script running: the next window has a link of its own. */
  endWindow: (): void => {
    waiting.remove();
    waiting = wait();
    if (Platform.OS === 'android') isTold = false; // an iPhone goes on naming the first window's
    ledHere.note(); // an update that waits would start the script again before that link is read
  },
};
