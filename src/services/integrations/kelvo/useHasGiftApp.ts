import { useIntegrations } from '../useIntegrations';

/** Whether the shop gives gifts with a purchase. */
export const useHasGiftApp = () =>
  useIntegrations().integrations?.some(({ app_code }) => app_code.toLowerCase() === 'kelvo') ??
  false;
