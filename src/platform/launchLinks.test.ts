import { Linking } from 'react-native';

const mockReload = jest.fn(async () => {});
jest.mock('expo', () => ({ reloadAppAsync: mockReload }));

const mockKept = new Map<string, string>();
jest.mock('./keyValueStorage', () => ({
  keyValueStorage: {
    get: (key: string) => mockKept.get(key),
    set: (key: string, text: string) => mockKept.set(key, text),
    delete: (key: string) => mockKept.delete(key),
  },
}));

/** Runs the app's code anew; what is stored stays, and so does the link that the system began with. */
const start = () => {
  jest.resetModules();
  jest
    .spyOn(require('react-native').Linking as typeof Linking, 'getInitialURL')
    .mockResolvedValue('quenlo://cart');
  return {
    ...(require('./launchLinks') as typeof import('./launchLinks')),
    ...(require('./restart') as typeof import('./restart')),
  };
};

test('a link that started the app is followed once, also when a new language restarts it', async () => {
  const first = start();
  expect(await first.launchLinks.first()).toBe('quenlo://cart');
  expect(await first.launchLinks.first()).toBeNull(); // a merchant is back in the shop
  first.restart();
  expect(await start().launchLinks.first()).toBeNull();
  expect(await start().launchLinks.first()).toBe('quenlo://cart');
});
