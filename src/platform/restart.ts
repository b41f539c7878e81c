import { reloadAppAsync } from 'expo';
import { keyValueStorage } from './keyValueStorage';

const KEY = 'restarted';

/** Runs what starts the app's code again, and remembers that nobody has opened the app anew. */
export async function restartBy(begin: () => Promise<void>) {
  keyValueStorage.set(KEY, 'yes');
  try {
    await begin();
  } catch (error) {
    keyValueStorage.delete(KEY);
    throw error;
  }
}

/** Whether this run began with such a restart; told once. */
export function wasRestarted() {
  const was = keyValueStorage.get(KEY) !== undefined;
  keyValueStorage.delete(KEY);
  return was;
}

let settle = async () => {};
/** Does something before what somebody has chosen starts the app again. */
export const beforeRestart = (work: typeof settle) => void (settle = work);

/** Starts the app's code again; what is stored stays. */
export const restart = (): void =>
  void restartBy(async () => {
    await settle();
    await reloadAppAsync('A setting takes effect');
  });
