import type { Page } from 'playwright-core';

/** Toasts wait for a press on their cross, however long the test takes. */
export const keepToasts = (page: Page) =>
  page.addInitScript(() => {
    const start = window.setTimeout.bind(window);
    window.setTimeout = ((work: () => void, time = 0) =>
      time === 3000 ? 0 : start(work, time)) as typeof setTimeout;
  });
