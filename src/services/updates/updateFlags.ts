import { keyValueStorage } from '@/platform/keyValueStorage';

type Flag = 'codepush_update_pending' | 'codepush_update_completed' | 'update_modal_dismissed';

/** Notes on an offered update that outlive a restart. The daily check-in waits for the end of the offer. */
export const updateFlags = {
  isSet: (flag: Flag) => keyValueStorage.get(flag) === 'true',
  set: (flag: Flag) => keyValueStorage.set(flag, 'true'),
  remove: (flag: Flag) => keyValueStorage.delete(flag),
};

/** The offer has been taken or declined. */
export function endOffer(how: Exclude<Flag, 'codepush_update_pending'>) {
  updateFlags.set(how);
  updateFlags.remove('codepush_update_pending');
}
