import { createMMKV } from 'react-native-mmkv';

const storage = createMMKV();

/** Plain texts under keys, read and written at once. */
export const keyValueStorage = {
  /** False when a full storage did not take the text: what was there before stays, and the app goes on. */
  set(key: string, value: string): boolean {
    try {
      storage.set(key, value);
      return true;
    } catch {
      return false;
    }
  },
  get: (key: string): string | undefined => storage.getString(key),
  delete: (key: string): void => void storage.remove(key),
};
