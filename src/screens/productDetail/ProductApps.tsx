import { Suspense, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { HideOnError } from '@/components/core/engine/HideOnError';
import { useProductDetailStore } from '@/components/product/productDetail/productDetailStore';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { lazyComponent } from '@/utils/lazyComponent';

const KiwiSizeChartButton = lazyComponent(
  () => import('@/components/integrations/sizeChart/KiwiSizeChartButton'),
);
const GeoStockLocation = lazyComponent(
  () => import('@/components/integrations/stock/GeoStockLocation'),
);

const ProductDetailSizeChart = lazyComponent(
  () => import('@/components/integrations/sizeChart/ProductDetailSizeChart'),
);

/** What an outside app adds to the page. A fault in it costs only that. */
const Added = ({ name, children }: { name: string; children: ReactNode }) => (
  <HideOnError record={null} name={name}>
    <Suspense>{children}</Suspense>
  </HideOnError>
);

/** What the shop's outside apps tell beside the choice of a variant. Without them their code stays away. */
export function VariantApps() {
  const { integrationByCategory } = useIntegrations();
  const [selectedVariant] = useProductDetailStore((state) => state.selectedVariant);
  return (
    <>
      {integrationByCategory('size_chart_and_guide')?.app_code === 'kiwi' ? (
        <Added name="size chart">
          <KiwiSizeChartButton />
        </Added>
      ) : null}
      {integrationByCategory('stock') ? (
        <Added name="stock">
          <GeoStockLocation selectedVariant={selectedVariant} />
        </Added>
      ) : null}
    </>
  );
}

/** What they add below the product's name and price. */
export function InfoApps({ style }: { style: StyleProp<ViewStyle> }) {
  const { integrationByCategory } = useIntegrations();
  const [handle] = useProductDetailStore((state) => state.productDetail?.handle);
  const app = integrationByCategory('size_chart_and_guide')?.app_code;
  return handle && app === 'mage_size_chart' ? (
    <Added name="size chart">
      <ProductDetailSizeChart handle={handle} style={style} />
    </Added>
  ) : null;
}
