import type { protectedStorage } from './protectedStorage';

// The device's storages outlive a restart of the app.
const mockStores = new Map<string, Map<string, string>>();
const mockKeys = new Map<string, string>();
let mockIsLocked = false;

jest.mock('react-native-mmkv', () => ({
  createMMKV: ({ id = 'plain', encryptionKey = '' } = {}) => {
    const name = `${id} ${encryptionKey}`;
    if (!mockStores.has(name)) mockStores.set(name, new Map());
    const store = mockStores.get(name)!;
    return {
      set: (key: string, value: string) => void store.set(key, value),
      getString: (key: string) => store.get(key),
      remove: (key: string) => store.delete(key),
    };
  },
}));
jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => {
    if (mockIsLocked) throw new Error('The device was not unlocked yet.');
    return mockKeys.get(name) ?? null;
  },
  setItem: (name: string, value: string) => void mockKeys.set(name, value),
}));
jest.mock('expo-crypto', () => ({
  getRandomBytes: (length: number) => Uint8Array.from({ length }, () => Math.random() * 256),
}));

function restart() {
  let storage: typeof protectedStorage | undefined;
  jest.isolateModules(() => {
    storage = require('./protectedStorage').protectedStorage;
  });
  return storage!;
}

beforeEach(() => {
  mockStores.clear();
  mockKeys.clear();
  mockIsLocked = false;
});

test('a key that can’t be read now gives a signed-out start, and everything is back at the next', () => {
  restart().set('token', 'secret');
  const keys = new Map(mockKeys);

  mockIsLocked = true;
  const locked = restart();
  expect(locked.get('token')).toBeUndefined();
  locked.set('token', 'of this run');
  expect(locked.get('token')).toBe('of this run');

  mockIsLocked = false;
  expect(restart().get('token')).toBe('secret');
  expect(mockKeys).toEqual(keys);
});

test('a key that is gone for good gets a successor, under a name of its own', () => {
  restart().set('token', 'secret');
  const [[lostName] = []] = [...mockKeys];
  mockKeys.clear();

  restart().set('token', 'new');
  expect(restart().get('token')).toBe('new');
  expect([...mockKeys.keys()]).not.toContain(lostName);
});
