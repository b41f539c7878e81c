import { queryOptions } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { defaultHttpClient } from '@/services/clients/axiosConfig';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import { recordOf, textOf } from '@/utils/records';
import { readSizeChart } from './readSizeChart';

/** What the app chooses a product's chart by. */
interface SizeChartParams {
  /** A bare id. */
  productId: string;
  title: string;
  type: string;
  vendor: string;
  /** Bare ids with commas between them. */
  collections: string;
}

async function getSizeChartKiwiAPI(params: SizeChartParams) {
  const answer = await integrationProxyClient.get('size-chart-and-guide/v1/kiwi/size-chart', {
    params,
  });
  return readSizeChart(answer.data?.data);
}

/** The app knows the country by the device's network address. */
async function getLocalesCountry(shop: string) {
  const answer = await defaultHttpClient.get(
    `${CONFIG.KIWI_API_URL}/api/getUserUnitFromIPCountry`,
    { params: { shop } },
  );
  return textOf(recordOf(recordOf(answer.data)?.data)?.country);
}

const sizeChartQueryKeys = {
  base: () => ['size_chart'] as const,
  getSizeChartKiwi: (params: SizeChartParams) => ['size_chart', 'chartKiwi', params] as const,
  getLocalesCountry: () => ['size_chart', 'localesCountryKiwi'] as const,
};

export const sizeChartQueryService = {
  getSizeChartKiwiSize: (params: SizeChartParams) =>
    queryOptions({
      queryKey: sizeChartQueryKeys.getSizeChartKiwi(params),
      queryFn: () => getSizeChartKiwiAPI(params),
    }),
  getLocalesCountryKiwi: (shop: string) =>
    queryOptions({
      queryKey: sizeChartQueryKeys.getLocalesCountry(),
      queryFn: () => getLocalesCountry(shop),
    }),
};
