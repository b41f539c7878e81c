import { useEffect } from 'react';
import { useCodePush } from '@/services/updates/useCodePush';
import { useConfig } from '@/services/utils/useConfig';

/** Looks for a new version of the app as soon as it is known where; without an answer, where the build says. */
export function ConfigSubscription() {
  const { config, isLoadingConfig } = useConfig();
  const { checkForUpdateApp } = useCodePush();
  useEffect(() => {
    if (config || !isLoadingConfig) void checkForUpdateApp(config);
  }, [config, isLoadingConfig, checkForUpdateApp]);
  return null;
}
