import { reloadAppAsync } from 'expo';

/** Starts the app's code again; what is stored stays. */
export const restart = (): void => void reloadAppAsync('A setting takes effect');
