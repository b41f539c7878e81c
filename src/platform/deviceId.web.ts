import type { getDeviceId as phone } from './deviceId';
import { keyValueStorage } from './keyValueStorage';

const KEY = 'device_id';

/** A browser has no such number: it keeps one that was drawn by lot. */
export const getDeviceId: typeof phone = async () => {
  const id = keyValueStorage.get(KEY) ?? Math.random().toString(36).slice(2);
  keyValueStorage.set(KEY, id);
  return id;
};
