import { useQuery } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { sizeChartQueryService } from './sizeChartQueryService';

const IMPERIAL = ['US', 'LR', 'MM'];

/** Whether the shopper is in a country that measures in inches and pounds. Asked only for a chart that follows it. */
export function useIsImperial(isWanted: boolean) {
  const shop = useShopPreviewStore(shopifyDomainSelector) ?? '';
  const country = useQuery({
    ...sizeChartQueryService.getLocalesCountryKiwi(shop),
    enabled: Boolean(isWanted && CONFIG.KIWI_API_URL && shop),
  });
  return IMPERIAL.includes(country.data ?? '');
}
