import type { pageAddress as phone } from './pageAddress';

export const pageAddress: typeof phone = () => {
  const { pathname, search, hash } = window.location;
  return pathname + search + hash;
};
