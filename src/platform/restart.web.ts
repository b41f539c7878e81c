import type { restart as phone } from './restart';

export const restart: typeof phone = () => window.location.reload();
