/** Whether an address is that of Vimeo's player. */
export const isVimeo = (url?: string | null): url is string =>
  /^https:\/\/player\.vimeo\.com\//.test(url ?? '');
