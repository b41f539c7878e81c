import type * as phone from '.';
import { firstTexts } from './first';

/** A browser loads the rest after the first screen; its namespaces are known from the start. */
export const englishResources = {
  ...firstTexts,
  demoapp: undefined,
  integrations: undefined,
  storefront: undefined,
  zudovod_analytics: undefined,
  zudovod_notif: undefined,
} satisfies Record<keyof typeof phone.englishResources, unknown>;

export const fetchLateTexts = async () => (await import('./late')).lateTexts;
