import { Suspense } from 'react';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { useShopInfoStore } from '@/stores/shopInfo';
import { lazyComponent } from '@/utils/lazyComponent';

const PopUpCard = lazyComponent(() => import('@/components/integrations/popup/PopUpCard'));

/** Brings the pop-ups of the shop's website into the app, where the app that makes them is known. */
export function BrellisSubscription() {
  const shop = useShopInfoStore((state) => state.shopInfo?.shop);
  const app = useIntegrations().integrationByCategory('pop_ups')?.app_code;
  return app === 'brellis' && shop?.shop_url ? (
    <Suspense>
      <PopUpCard shop={shop} />
    </Suspense>
  ) : null;
}
