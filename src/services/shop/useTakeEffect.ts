import { restart } from '@/platform/restart';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { useUtilsStore } from '@/stores/utilsStore';
import { useInitialApp } from './useInitialApp';

/**
 * Makes a new language or country count everywhere: the app starts again. Not so over a merchant's unsaved changes,
 * which would be gone: there the shop is read anew.
 */
export function useTakeEffect() {
  const { initialApp } = useInitialApp();
  return () => {
    if (useUtilsStore.getState().previewDataMode) void initialApp().catch(toastErrorAPI);
    else restart();
  };
}
