import { createMMKV } from 'react-native-mmkv';

const storage = createMMKV();

/** Plain texts under keys, read and written at once. */
export const keyValueStorage = {
  set: (key: string, value: string): void => storage.set(key, value),
  get: (key: string): string | undefined => storage.getString(key),
  delete: (key: string): void => void storage.remove(key),
};
