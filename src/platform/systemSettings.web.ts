import type { openSystemSettings as phone } from './systemSettings';

export const openSystemSettings: typeof phone = undefined;
