import { CONFIG } from '@/config/config';
import { scriptValue } from '@/utils/scriptValue';

/** Scheme, host and path have to agree: a page that only names the other in its address is not it. */
const isPage = (url: string, page: string) => page !== '' && url.split(/[?#]/)[0] === page;

export const isBridge = (url: string) => isPage(url, CONFIG.HIKO_BRIDGE_URL);

const siteOf = (url: string) => url.split('/', 3).join('/');
/** Of the page that speaks, Android names only scheme and host. */
export const isBridgeSite = (url: string) => siteOf(url) === siteOf(CONFIG.HIKO_BRIDGE_URL);

/** What a provider's sign-in has ended with, if this is the page at which it ends. */
export function resultIn(url: string) {
  if (!isPage(url, CONFIG.HIKO_LOGIN_URL)) return '';
  const [, result = ''] = /\?en=([^&#]*)/.exec(url) ?? [];
  try {
    return decodeURIComponent(result); // a plus stays one: the result may be written in base 64
  } catch {
    return result;
  }
}

/**
 * Lets the bridge draw the providers' buttons. It tells when it has, in what browser it runs, and how
 * tall the buttons are.
 */
export const renderScript = (shop: string, token: string) => `(function () {
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  if (typeof HIKO === 'undefined' || typeof container === 'undefined') return post({ name: 'missing' });
  HIKO.render(container, ${scriptValue(shop)}, ${scriptValue(token)});
  container.style.display = 'none';
  post({ name: 'ready', userAgent: navigator.userAgent });
  new ResizeObserver(function () {
    post({ name: 'size', height: document.body.offsetHeight });
  }).observe(document.body);
})();
true;`;

/** Hands the result to the bridge, which answers with whom to sign in. */
export const resultScript = (result: string, shop: string) =>
  `encryptData(${scriptValue(result)}, ${scriptValue(shop)}); true;`;
