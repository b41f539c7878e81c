import { scriptValue } from '@/utils/scriptValue';

/** A script that sets a cookie for the host of the page, and does nothing on pages of any other. */
export function pageCookie(page: string, cookie: string) {
  const host = /^https?:\/\/([^/?#:]+)/i.exec(page)?.[1]?.toLowerCase() ?? '';
  const kept = `${cookie}; path=/; domain=${host}; secure; samesite=none`;
  return `if (location.hostname === ${scriptValue(host)}) document.cookie = ${scriptValue(kept)}; true;`;
}
