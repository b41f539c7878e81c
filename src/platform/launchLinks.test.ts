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
const start = (phone = 'ios') => {
  jest.resetModules();
  const { Linking: system, Platform } = require('react-native') as typeof import('react-native');
  Platform.OS = phone as typeof Platform.OS;
  const began = jest.spyOn(system, 'getInitialURL').mockResolvedValue('quenlo://cart');
  const listeners = new Set<(event: { url: string }) => void>();
  jest.spyOn(system, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  return {
    ...(require('./launchLinks') as typeof import('./launchLinks')),
    ...(require('./restart') as typeof import('./restart')),
    began,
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
  const { launchLinks, began } = start('android');
  await launchLinks.first();
  launchLinks.endWindow();
  began.mockResolvedValue('quenlo://search');
  expect(await launchLinks.first()).toBe('quenlo://search');
});

test('an iPhone that has closed the window behind the app follows the next link, and not the first one again', async () => {
  const { launchLinks, open } = start();
  await launchLinks.first();
  const unwatch = launchLinks.watch(() => {});
  launchLinks.endWindow();
  unwatch();
  expect(await launchLinks.first()).toBeNull();
  open('quenlo://search', 'ios');
  expect(await launchLinks.first()).toBe('quenlo://search');
});
