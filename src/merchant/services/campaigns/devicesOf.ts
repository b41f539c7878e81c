import type { AdminNotification } from './types';

/** The devices that a campaign goes to, as they are sent; nothing when its record does not tell. */
export const devicesOf = ({ target_device }: Pick<AdminNotification, 'target_device'>) =>
  target_device
    ? { sent_to_ios: target_device !== 'android', sent_to_android: target_device !== 'ios' }
    : {};
