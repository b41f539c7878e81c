import { byHttps } from '@/platform/byHttps';
import { toDemo } from '@/platform/demo';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { once } from '@/utils/once';

const STORAGE_KEY = 'svg-cache';

/** Picture texts by address, as they lie in storage. */
type Pictures = Record<string, string | undefined>;
let pictures: Pictures | undefined;

const isSvg = (text: unknown): text is string =>
  typeof text === 'string' && /<svg[\s>]/i.test(text);

function load(): Pictures {
  try {
    const stored = JSON.parse(keyValueStorage.get(STORAGE_KEY) ?? '{}') as {
      svgs?: Pictures;
    } | null;
    return { ...stored?.svgs };
  } catch {
    return {}; // what can't be read is fetched again
  }
}

/** The pictures that designs name by address; each is fetched once and stays over restarts. */
export const SVGCacheService = {
  getSvg(url: string) {
    pictures ??= load();
    const svg = pictures[url];
    return isSvg(svg) ? svg : undefined;
  },
  setSvg(url: string, svg: string) {
    pictures = { ...(pictures ?? load()), [url]: svg };
    keyValueStorage.set(STORAGE_KEY, JSON.stringify({ svgs: pictures }));
  },
  clear() {
    pictures = undefined;
    keyValueStorage.delete(STORAGE_KEY);
  },
};

const download = once(async (url: string) => {
  const answer = await fetch(toDemo(byHttps(url)));
  const text = await answer.text();
  // An error page goes back to the caller, whose drawing reports it, but it must not take the picture's place.
  if (answer.ok && isSvg(text)) SVGCacheService.setSvg(url, text);
  return text;
}, String);

/** The text at an address: from the cache, else from the network, once for all who ask meanwhile. */
export const fetchCached = async (url: string): Promise<string> =>
  SVGCacheService.getSvg(url) ?? download(url);
