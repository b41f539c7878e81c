import { keyValueStorage } from './keyValueStorage';
import type { protectedStorage as phone } from './protectedStorage';

const name = (key: string) => `protected.${key}`;

/** A browser has no credential storage: the values lie in its own storage, apart from the others. */
export const protectedStorage: typeof phone = {
  isKept: true,
  set: (key, value) => keyValueStorage.set(name(key), value),
  get: (key) => keyValueStorage.get(name(key)),
  delete: (key) => void keyValueStorage.delete(name(key)),
};
