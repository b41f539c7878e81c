import { queryOptions } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { defaultHttpClient } from '@/services/clients/axiosConfig';
import { textOf } from '@/utils/records';

/** The script that draws the zip checker's dialog into a page; nothing where a web page came in its place. */
async function getZipproverScript(shopifyDomain: string) {
  const answer = await defaultHttpClient.get(`${CONFIG.ZIP_CHECK_URL}/js/sac`, {
    // the last one keeps caches on the way from answering
    params: { store: shopifyDomain, shop: shopifyDomain, hand: String(Date.now()) },
    responseType: 'text',
  });
  const script = textOf(answer.data).trim();
  return script.startsWith('<') ? '' : script;
}

const deliveryAndPickupsOtherQueryKey = {
  base: () => ['deliveryAndPickupsOther'] as const,
  getZipproverScript: (params: { shopifyDomain: string }) =>
    ['deliveryAndPickupsOther', 'getZipproverScript', params] as const,
};

export const deliveryAndPickupsOtherService = {
  getZipproverScript: (params: { shopifyDomain: string }) =>
    queryOptions({
      queryKey: deliveryAndPickupsOtherQueryKey.getZipproverScript(params),
      queryFn: () => getZipproverScript(params.shopifyDomain),
    }),
};
