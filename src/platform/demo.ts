import { NativeModules, Platform } from 'react-native';

/** Where the app's own code came from; the demo shop answers there too. */
const origin = () =>
  Platform.OS === 'web'
    ? window.location.origin
    : (/^https?:\/\/[^/]+/.exec(NativeModules.SourceCode?.getConstants().scriptURL)?.[0] ?? '');

/**
 * In the demo, "https://HOST/path" is answered by the demo shop at the app's own origin.
 * Every other build holds only the first line: the bundler leaves out what can't be reached.
 */
export function toDemo(url: string): string {
  if (process.env.EXPO_PUBLIC_DEMO !== '1') return url;
  if (!/^https?:/.test(url) || url.startsWith(`${origin()}/`)) return url;
  return url.replace(/^https?:\/\//, `${origin()}/demo/`);
}

/** The address that a page of the demo stands for; `page` is where a root-relative link was found. */
export function fromDemo(url: string, page = ''): string {
  if (process.env.EXPO_PUBLIC_DEMO !== '1') return url;
  if (!`${url}/`.startsWith(`${origin()}/`)) return url;
  const path = url.slice(origin().length);
  if (path.startsWith('/demo/')) return path.replace('/demo/', 'https://');
  const [host] = /^https?:\/\/[^/]+/.exec(page && fromDemo(page)) ?? [];
  return host ? host + path : url;
}
