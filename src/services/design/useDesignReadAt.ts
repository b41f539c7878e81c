import { useQuery } from '@tanstack/react-query';
import type { ScreenType } from '@/stores/appDesign';
import { appDesignQueryService } from './appDesignQueryService';

/** When a page's design was last read: whoever pulls the page down to refresh it wants to see what is missing. */
export const useDesignReadAt = (screenType: ScreenType = 'home') =>
  useQuery({ ...appDesignQueryService.getScreens(screenType), enabled: false }).dataUpdatedAt;
