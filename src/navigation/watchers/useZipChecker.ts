import NiceModal from '@ebay/nice-modal-react';
import { useEffect } from 'react';
import { useIsReady } from '@/components/ui/useIsReady';
import { CONFIG } from '@/config/config';
import { MODAL_IDS } from '@/config/modalIds';
import { useIntegrations } from '@/services/integrations/useIntegrations';

/** Asks for the zip code once the app stands, in a shop with the app for that. */
export function useZipChecker() {
  const isReady = useIsReady();
  const app = useIntegrations().integrationByCategory('delivery_and_pickups_other')?.app_code;
  const isWanted = isReady && app === 'zipprover' && CONFIG.ZIP_CHECK_URL !== '';
  useEffect(() => {
    if (isWanted) void NiceModal.show(MODAL_IDS.ZipChecker);
  }, [isWanted]);
}
