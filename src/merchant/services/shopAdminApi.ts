import { CONFIG } from '@/config/config';
import type { MobileApiResponse } from '@/services/clients/answer';
import { defaultHttpClient } from '@/services/clients/axiosConfig';

interface Merchant {
  shopify_domain: string;
  access_token: string;
}

/** Moves a shop to the current design format; a refusal fails like a lost answer. */
export async function migrateAppV3({ shopify_domain, access_token }: Merchant) {
  const answer = await defaultHttpClient.post<MobileApiResponse>(
    `${CONFIG.API_URL}/api/v3/shops/migrate-to-v3`,
    undefined,
    { params: { shopify_domain }, headers: { Authorization: `Bearer ${access_token}` } },
  );
  if (!answer.data.status) throw new Error('The shop was not moved.');
}
