import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page } from 'playwright-core';

/** Looks until ten frames change nothing of what it sees. What is about to move stands still for up to five. */
export async function atRest<T>(page: Page, look: () => Promise<T>): Promise<T> {
  const before = await look();
  await page.evaluate(async () => {
    for (let frame = 0; frame < 10; frame += 1) await new Promise(requestAnimationFrame);
  });
  const after = await look();
  return isDeepStrictEqual(before, after) ? after : atRest(page, look);
}

/** Where a thing lies once it has come to rest. */
export const placeOf = (thing: Locator) =>
  atRest(thing.page(), async () => {
    await thing.waitFor();
    return (await thing.boundingBox())!;
  });
