import { scriptValue } from '@/utils/scriptValue';
import { toDemo } from './demo';
import type { pageCookie as phone } from './pageCookie';

/** Scripts only reach pages of the app's own address, where each host of the demo has a path of its own. */
export const pageCookie: typeof phone = (page, cookie) => {
  const { pathname } = new URL(toDemo(page), window.location.href);
  const path = /^\/demo\/[^/]+/.exec(pathname)?.[0];
  if (!path) return 'true;';
  const kept = `${cookie}; path=${path}; samesite=lax`;
  return `if (location.pathname.startsWith(${scriptValue(path)})) document.cookie = ${scriptValue(kept)}; true;`;
};
