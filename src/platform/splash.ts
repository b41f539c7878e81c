import { Image } from 'expo-image';
import { byHttps } from './byHttps';
import { keyValueStorage } from './keyValueStorage';
import { splashScreen } from './splashScreen';

/** The merchant's own splash, as the last start stored it. */
interface StoredSplash {
  imageUrl?: string;
  /** "ss_logo" stands in the middle, "image/graphic" fills the screen. */
  splashScreenType?: string;
  indicatorColor?: string;
  /** The address of a picture that was still to come when the app was left. */
  missed?: string;
}

const KEY = 'splash';

function stored(): StoredSplash {
  try {
    return (JSON.parse(keyValueStorage.get(KEY) ?? '{}') as StoredSplash | null) ?? {};
  } catch {
    return {};
  }
}
/** Milliseconds after the start: some splashes weigh megabytes, and the shop's first pictures are wanted now. */
const LATER = 10_000;
const store = (part: StoredSplash) =>
  keyValueStorage.set(KEY, JSON.stringify({ ...stored(), ...part }));

/** What covers the app while it starts: first the packaged splash, and over a longer wait the merchant's. */
export const DynamicSplash = {
  ...splashScreen,
  stored,
  setIndicatorColor: (indicatorColor: string) => store({ indicatorColor }),
  /** For the next start. */
  setSplashConfig: ({ imageUrl = '', splashScreenType }: StoredSplash) =>
    store({ imageUrl, splashScreenType: splashScreenType || 'ss_logo' }),
  /** Puts the picture where the next start finds it without a connection. What comes back calls that off. */
  downLoadSplash(url: string) {
    const load = async () => {
      if (await Image.prefetch(byHttps(url), 'disk').catch(() => false)) store({ missed: '' });
    };
    const timer = setTimeout(load, stored().missed === url ? 0 : LATER);
    store({ missed: url });
    return () => clearTimeout(timer);
  },
};
