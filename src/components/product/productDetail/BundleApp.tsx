import { Suspense } from 'react';
import { HideOnError } from '@/components/core/engine/HideOnError';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { lazyComponent } from '@/utils/lazyComponent';
import { useProductDetailStore } from './productDetailStore';

const SimpleBundle = lazyComponent(() => import('@/components/integrations/bundles/SimpleBundle'));

/** Finds out unseen what can be chosen in a bundle, where the shop has an app for them. */
export function BundleApp() {
  const { integrationByCategory } = useIntegrations();
  const [url] = useProductDetailStore((state) => state.productDetail?.onlineStoreUrl);
  return url && integrationByCategory('product_bundles')?.status ? (
    <HideOnError record={null} name="bundles">
      <Suspense>
        <SimpleBundle url={url} />
      </Suspense>
    </HideOnError>
  ) : null;
}
