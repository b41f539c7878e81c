import { hosts } from '../../hosts';

/** All loyalty apps answer alike. */
export const base = `${hosts.proxy}/api/loyalty/v2/:app`;
