import { act, screen } from '@testing-library/react-native';
import type { DesignSettings } from '@/stores/branding';
import { drawBlock, isBlockShown } from '@/testing/drawBlock';
import CountdownTimer from './CountdownTimer';

afterEach(() => jest.useRealTimers());

/** Opens a screen with an event that runs from 3:00 to 4:00 UTC. */
function openAt(time: string, changes: DesignSettings = {}) {
  jest.useFakeTimers({ now: new Date(`2026-03-05T${time}Z`) });
  const start_time = { date: '2026-03-05', time: '10:00', timezone: '(GMT+07:00) Bangkok, Hanoi' };
  const settings = { start_time, duration: { hours: 1 }, ...changes };
  return drawBlock('countdown_timer', CountdownTimer, { settings });
}
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test.each([
  ['the clock of the event', {}],
  [
    'its summer time',
    { start_time: { date: '2026-03-05', time: '00:00', timezone: '(GMT-04:00) Santiago' } },
  ],
])('the block is there from the start of its event to its end, by %s', async (_case, changes) => {
  await openAt('02:59:58', changes);
  expect(isBlockShown()).toBe(false);
  wait(3);
  expect(isBlockShown()).toBe(true);
  wait(30 * 60);
  screen.getByText('30');
  wait(30 * 60);
  expect(isBlockShown()).toBe(false);
});

test.each([
  ['over', '04:00:02', {}],
  ['without a duration', '03:00:00', { duration: {} }],
  ['without a start', '03:30:00', { start_time: undefined }],
])('an event that is %s takes its block away', async (_case, time, settings) => {
  await openAt(time, settings);
  wait(5);
  expect(isBlockShown()).toBe(false);
});

test('its figures can be read where the merchant lets the page show through', async () => {
  await openAt('03:30:00', { background_color: 'transparent' });
  expect(screen.getByText('30')).not.toHaveStyle({ color: 'transparent' });
});
