import { useQuery } from '@tanstack/react-query';
import { useProductDetail } from '@/components/product/productDetail/useProductDetail';
import { sizeChartQueryService } from '@/services/integrations/sizeChart/sizeChartQueryService';
import { useIsImperial } from '@/services/integrations/sizeChart/useIsImperial';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { SizeChartButton } from './SizeChartButton';

/** The size chart that the Kiwi app has for the product on the page, if it has one. */
export default function KiwiSizeChartButton() {
  const { productDetail } = useProductDetail();
  const { id, title = '', productType = '', vendor = '', collections } = productDetail ?? {};
  const productId = cleanShopifyPrefix(id);
  const chart = useQuery({
    ...sizeChartQueryService.getSizeChartKiwiSize({
      productId,
      title,
      type: productType,
      vendor,
      collections: (collections?.nodes ?? []).map((each) => cleanShopifyPrefix(each.id)).join(','),
    }),
    enabled: productId !== '',
  }).data;
  // known before the chart opens, so that its units don't change under the shopper's eyes
  useIsImperial(Boolean(chart?.autoSelectUnitFromCountry));
  return chart ? <SizeChartButton chart={chart} /> : null;
}
