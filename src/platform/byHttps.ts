import { fromDemo } from './demo';

/** The address with which something loads: phones refuse "http:" in a published app. The demo's own host stays. */
export const byHttps = (url: string) =>
  fromDemo(url) === url ? url.replace(/^http:/i, 'https:') : url;
