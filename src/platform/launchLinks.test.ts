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
  const system = (require('react-native') as { Linking: typeof Linking }).Linking;
  const began = jest.spyOn(system, 'getInitialURL').mockResolvedValue('quenlo://cart');
  const listeners = new Set<(event: { url: string }) => void>();
  jest.spyOn(system, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  return {
    ...(require('./launchLinks') as typeof import('./launchLinks')),
    ...(require('./restart') as typeof import('./restart')),
    /** Somebody follows a link into the app; Android names it as the first one from then on. */
    open(url: string, phone = 'android') {
      if (phone === 'android') began.mockResolvedValue(url);
      listeners.forEach((listener) => listener({ url }));
    },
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

test('a link that comes while the shop is still on its way takes the place of the first', async () => {
  const { launchLinks, open } = start();
  open('quenlo://search', 'ios');
  launchLinks.watch(() => {});
  expect(await launchLinks.first()).toBe('quenlo://search');
  expect(await launchLinks.first()).toBeNull();
});

test('a link that was followed at once is not followed again as the first', async () => {
  const { launchLinks, open } = start();
  const followed: string[] = [];
  launchLinks.watch((link) => followed.push(link));
  open('quenlo://search');
  expect([followed, await launchLinks.first()]).toEqual([['quenlo://search'], null]);
});

test('who has left the app with “back” and comes again through a link gets to its page', async () => {
  const { launchLinks, open } = start();
  await launchLinks.first();
  launchLinks.endWindow();
  open('quenlo://search'); // nobody listens yet
  expect(await launchLinks.first()).toBe('quenlo://search');
});
