import { useQuery } from '@tanstack/react-query';
import { utilsQueryService } from './utilsQueryService';

/** The settings that Quenlo gives this build of the app from afar. */
export function useConfig() {
  const { data, isLoading } = useQuery(utilsQueryService.getConfig());
  return { config: data?.data.data, isLoadingConfig: isLoading };
}
