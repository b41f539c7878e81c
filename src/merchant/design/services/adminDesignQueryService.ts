import { mutationOptions, queryOptions } from '@tanstack/react-query';
import {
  getAdminBrandingAPI,
  getAdminHomeScreenAPI,
  getAdminNavigationAPI,
  updateAdminBrandingAPI,
  updateAdminNavigationAPI,
} from './adminDesignApi';

const base = ['adminAppDesign'];
export const adminDesignQueryKeys = {
  branding: () => [...base, 'branding'],
  navigation: () => [...base, 'navigation'],
  homeScreen: () => [...base, 'homeScreen'],
};

/** No key names the shop: what is cached goes when another shop's admin tabs open. */
export const adminDesignQueryService = {
  branding: () =>
    queryOptions({ queryKey: adminDesignQueryKeys.branding(), queryFn: getAdminBrandingAPI }),
  updateBranding: () =>
    mutationOptions({
      mutationKey: adminDesignQueryKeys.branding(),
      mutationFn: updateAdminBrandingAPI,
    }),
  navigation: () =>
    queryOptions({ queryKey: adminDesignQueryKeys.navigation(), queryFn: getAdminNavigationAPI }),
  updateNavigation: () =>
    mutationOptions({
      mutationKey: adminDesignQueryKeys.navigation(),
      mutationFn: updateAdminNavigationAPI,
    }),
  homeScreen: () =>
    queryOptions({ queryKey: adminDesignQueryKeys.homeScreen(), queryFn: getAdminHomeScreenAPI }),
};
