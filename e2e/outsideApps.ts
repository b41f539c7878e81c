import type { Page } from 'playwright-core';

/** Gives the shop these outside apps, as the page "/demo/apps" does, and no others. */
export const use = (page: Page, ...codes: string[]) =>
  page.request.post('/demo/apps', {
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    data: codes.map((code) => `app=${code}`).join('&'),
  });
