import { queryOptions } from '@tanstack/react-query';
import { getAdminHomeScreenAPI } from './adminDesignApi';

const base = ['adminAppDesign'];
export const adminDesignQueryKeys = {
  branding: () => [...base, 'branding'],
  navigation: () => [...base, 'navigation'],
  homeScreen: () => [...base, 'homeScreen'],
};

/** No key names the shop: what is cached goes when another shop's admin tabs open. */
export const adminDesignQueryService = {
  homeScreen: () =>
    queryOptions({ queryKey: adminDesignQueryKeys.homeScreen(), queryFn: getAdminHomeScreenAPI }),
};
