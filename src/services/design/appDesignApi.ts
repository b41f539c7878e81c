import { mobileApiClient } from '@/services/clients/mobileApiClient';
import type { DesignScreen, ScreenType } from '@/stores/appDesign';
import type { Branding } from '@/stores/branding';
import type { DesignNavigation } from '@/stores/navigation';

export const getScreens = (type: ScreenType) =>
  mobileApiClient.get<DesignScreen[]>('v3/app-design/screens', { params: { type } });

export const getBranding = () => mobileApiClient.get<Branding>('v3/app-design/branding');

export const getNavigation = () =>
  mobileApiClient.get<DesignNavigation>('v3/app-design/navigations');

/** The shop's posts, or the parts of one album. */
export const getInstagramMedia = (id?: string) =>
  mobileApiClient.get<unknown>(
    id ? `v1/instagram/media/${encodeURIComponent(id)}` : 'v1/instagram/media',
  );
