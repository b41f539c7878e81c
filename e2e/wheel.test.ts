import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { personByEmail } from '../demo/accounts/people';
import { badLuck, wheelGifts } from '../demo/data/loyalty/games';
import { playWith } from '../demo/proxy/loyalty/games/choice';
import { dayBefore, playedBy } from '../demo/proxy/loyalty/games/state';
import { memberOf } from '../demo/proxy/loyalty/members';
import { test } from './browser';
import { signInAtProgramme } from './member';

const earn = { path: 'spin-wheel/earn' };
const ada = () => playedBy(memberOf(personByEmail('ada@quenlo.test')!));

async function signIn(page: Page) {
  ada().lastDay = dayBefore(0); // no check-in comes in between
  await signInAtProgramme(page);
}

async function openWheel(page: Page) {
  await page.goto('/loyalty');
  await page.getByRole('button', { name: 'Spin to win' }).click();
  await page.getByTestId('wheel').waitFor();
  return page.getByRole('button', { name: 'Spin to win' }).last();
}

/** The name on the segment that lies under the pointer, just inside the ring. */
const underPointer = (page: Page) =>
  page.getByTestId('wheel').evaluate((wheel) => {
    const { x, y, width, height } = wheel.parentElement!.getBoundingClientRect();
    const pile = document.elementsFromPoint(x + width / 2, y + height * 0.05);
    const segments = [...wheel.querySelectorAll('path[fill]')];
    const place = segments.findIndex((segment) => pile.includes(segment));
    return wheel.querySelector(`[data-testid=label-${place}]`)?.textContent;
  });

test('wheels of every size stop at what was won, at once for who wants no motion', async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page);
  ada().turns = 8;
  for (let wheel = 1; wheel <= 8; wheel += 1) {
    playWith({ wheel, stopsAt: wheel - 1 });
    const spin = await openWheel(page);
    await spin.click();
    const result = page.getByRole('dialog');
    await result.getByRole('button', { name: 'Close' }).click({ timeout: 8000 }); // one that turns takes longer
    await result.waitFor({ state: 'detached' });
    const { en } = (wheelGifts[wheel - 1]?.title ?? badLuck) as Record<string, string>;
    assert.equal(await underPointer(page), en);
  }
});

test('an impatient finger and a slow answer make one spin', async ({ page, demo }) => {
  await signIn(page);
  ada().turns = 3;
  playWith({ stopsAt: 1 });
  demo.rule({ ...earn, delay: 3000, times: 1 });
  const spin = await openWheel(page);
  await spin.dblclick();
  await spin.click({ force: true });
  await page.getByText('2 spins left').waitFor();
  await spin.click({ force: true }); // it turns

  await page.getByRole('button', { name: 'Spin again' }).dblclick();
  await page.getByText('1 spins left').waitFor();
  await page.getByText('Almost there').waitFor();
  assert.deepEqual([demo.requests(earn).length, ada().turns], [2, 1]);
});

test('behind the wheel lies the one home that it was opened from', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Rewards', exact: true }).click();
  await page.getByRole('button', { name: 'Spin to win' }).click();
  await page.getByTestId('wheel').waitFor();
  const back = page.getByRole('button', { name: 'Back' }).filter({ visible: true });
  await back.click();
  await page.getByText('Point balance').waitFor();
  await back.click();
  await page.waitForURL('/');
});
