import { read } from '@/services/clients/answer';
import type { BrandingDraft } from '@/stores/adminBranding';
import type { NavigationDraft } from '@/stores/adminNavigation';
import type { DesignNavigation } from '@/stores/navigation';
import { adminApiClient } from '../../services/adminApiClient';

/** A page that merchants have made for their app, without what stands on it. */
export interface AdminHomeScreen {
  id: number | string;
  name?: string;
  icon?: string;
}

const base = 'v3/app-design';

export const getAdminHomeScreenAPI = () =>
  read(
    adminApiClient<AdminHomeScreen[] | null>({
      url: `${base}/screens`,
      params: { exclude_blocks: true },
    }),
  );

export const getAdminBrandingAPI = () =>
  adminApiClient<BrandingDraft | null>({ url: `${base}/branding` });

export const getAdminNavigationAPI = () =>
  adminApiClient<DesignNavigation | null>({ url: `${base}/navigations` });

interface BrandingUpdate {
  /** The kind of screens that it is for. */
  type: 'home';
  data: BrandingDraft;
}
export const updateAdminBrandingAPI = ({ type, data }: BrandingUpdate) =>
  adminApiClient({ method: 'put', url: `${base}/branding`, params: { type }, data });

/** Completes with the navigation as the server has it now. */
export const updateAdminNavigationAPI = (data: NavigationDraft) =>
  adminApiClient<DesignNavigation | null>({ method: 'put', url: `${base}/navigations`, data });
