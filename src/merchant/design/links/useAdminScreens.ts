import { useQuery } from '@tanstack/react-query';
import { recordsOf } from '@/utils/records';
import type { AdminHomeScreen } from '../services/adminDesignApi';
import { adminDesignQueryService } from '../services/adminDesignQueryService';

/** The design's home screens, without what stands on them; absent until they have been read. */
export function useAdminScreens() {
  const {
    data: homeScreens,
    isError,
    isFetching,
    refetch,
  } = useQuery({
    ...adminDesignQueryService.homeScreen(),
    select: ({ data }) => recordsOf<AdminHomeScreen>(data?.data),
  });
  return { homeScreens, hasFailed: isError && !isFetching && !homeScreens, refetch };
}
