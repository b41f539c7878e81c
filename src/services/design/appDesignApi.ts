import { mobileApiClient } from '@/services/clients/mobileApiClient';
import type { DesignScreen, ScreenType } from '@/stores/appDesign';
import type { Branding } from '@/stores/branding';
import type { DesignNavigation } from '@/stores/navigation';

// A question that is given up must end: browsers hold the same one back while the first still hangs.

export const getScreens = (type: ScreenType, signal?: AbortSignal) =>
  mobileApiClient.get<DesignScreen[]>('v3/app-design/screens', { params: { type }, signal });

export const getBranding = (signal?: AbortSignal) =>
  mobileApiClient.get<Branding>('v3/app-design/branding', { signal });

export const getNavigation = (signal?: AbortSignal) =>
  mobileApiClient.get<DesignNavigation>('v3/app-design/navigations', { signal });

/** The shop's posts, or the parts of one album. */
export const getInstagramMedia = (id?: string) =>
  mobileApiClient.get<unknown>(
    id ? `v1/instagram/media/${encodeURIComponent(id)}` : 'v1/instagram/media',
  );
