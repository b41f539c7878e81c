import type { askTrackingPermission as phone } from './trackingPermission';

export const askTrackingPermission: typeof phone = async () => undefined;
