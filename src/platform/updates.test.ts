import { appStates } from '@/testing/appStates';
import { useDemoShop } from '@/testing/demoShop';
import { phoneUpdates } from '@/testing/phoneUpdates';
import { hosts } from '../../demo/hosts';
import { updates } from './updates';

const demo = useDemoShop();

test('an update is proven before the next one is there: else that would count as proven, too', async () => {
  const prove = jest.spyOn(phoneUpdates, 'notifyApplicationReady');
  const turn = appStates();
  updates.confirmStart();
  turn('active'); // phones may say so a little late
  demo.rule({ path: 'update_check', merge: { update_info: { is_available: true } } });
  await updates.setServer(`https://${hosts.updates}`);
  const next = await (await updates.check('key'))!.download(() => {});
  expect(prove).not.toHaveBeenCalled();
  await next.install('on return');
  expect(prove.mock.invocationCallOrder[0]).toBeLessThan(
    phoneUpdates.installUpdate.mock.invocationCallOrder[0]!,
  );
});

test.each([
  ['ten seconds', () => jest.advanceTimersByTime(10_000)],
  [
    'somebody who starts the app again by choosing a language',
    () => require('./restart').restart(),
  ],
])('an update is not proven by its first page, which may end the app, but by %s', (_case, pass) => {
  jest.resetModules();
  jest.doMock('expo', () => ({ reloadAppAsync: async () => {} }));
  const prove = jest.spyOn(
    require('@/testing/phoneUpdates').phoneUpdates,
    'notifyApplicationReady',
  );
  jest.useFakeTimers();
  require('./updates').updates.confirmStart();
  jest.advanceTimersByTime(9_000);
  expect(prove).not.toHaveBeenCalled();
  pass();
  expect(prove).toHaveBeenCalledTimes(1);
});

test('an update does not count as broken for who leaves before it has drawn the app', () => {
  jest.resetModules();
  require('react-native').AppState.currentState = 'background';
  const prove = jest.spyOn(
    require('@/testing/phoneUpdates').phoneUpdates,
    'notifyApplicationReady',
  );
  require('./updates').updates.confirmStart();
  expect(prove).toHaveBeenCalledTimes(1);
});
