import { amplitude } from './amplitude';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

interface SentEvent {
  user_id?: string;
  device_id: string;
}

jest.useFakeTimers({ advanceTimers: true }); // the package leaves one that runs for minutes

test('a sign-out is the customer’s own, what follows is somebody else’s', async () => {
  jest.spyOn(console, 'warn').mockImplementation(); // the package misses the phone's half
  const sent: SentEvent[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_address, request) => {
    sent.push(...(JSON.parse(String(request?.body)) as { events: SentEvent[] }).events);
    return new Response('{"code":200}');
  });
  const service = amplitude();
  await service.start('key');
  service.setUserId('ada@quenlo.test');
  await service.log('login', {});
  const signOut = service.log('logout', {});
  service.setUserId();
  await Promise.all([signOut, service.log('search_product', {})]);

  const [login, logout, search] = sent;
  expect(logout).toMatchObject({ user_id: 'ada@quenlo.test', device_id: login?.device_id });
  expect(search?.user_id).toBeUndefined();
  expect(search?.device_id).not.toBe(login?.device_id);
});
