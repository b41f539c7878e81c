import { eventManager } from '@/tracking/eventManager';
import { openNotification } from './openNotification';

test.each([
  ['a record', { _k: '1' }, 1],
  ['the text of a record', '{"_k":"1"}', 1],
  ['words for people', 'The sale has begun', 0],
])('of its pushes, Klaviyo hears once it is there; their body is %s', (_case, body, times) => {
  const track = jest.fn();
  openNotification({ body: body as string, title: 'Sale' });
  eventManager.registerProvider('klaviyo', { track });
  const message = { body, title: 'Sale' };
  expect(track.mock.calls).toEqual(Array(times).fill(['$opened_push', message]));
  eventManager.dropServices();
});
