import type { AdminNotificationListParams } from './types';

/** Whether a list may be empty although there are campaigns. The order hides none. */
export const isFiltered = ({ title, status = [], auto_type = [] }: AdminNotificationListParams) =>
  title !== '' || status.length > 0 || auto_type.length > 0;
