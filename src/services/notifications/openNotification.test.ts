import type { PushData } from '@/platform/push';
import { eventManager } from '@/tracking/eventManager';
import { openNotification } from './openNotification';

test.each([
  ['has a record for a body', { body: { _k: '1' } }, 1],
  ['has the text of a record for a body', { body: '{"_k":"1"}' }, 1],
  ['is nothing but that record', { _k: '1' }, 1],
  ['has words for people', { body: 'The sale has begun' }, 0],
])('of its pushes, Klaviyo hears once it is there: one that %s', (_case, data, times) => {
  const track = jest.fn();
  const message = data as PushData;
  openNotification(message);
  eventManager.registerProvider('klaviyo', { track });
  expect(track.mock.calls).toEqual(Array(times).fill(['$opened_push', message]));
  eventManager.dropServices();
});
