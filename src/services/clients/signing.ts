import { CONFIG } from '@/config/config';
import { calculateHmac, toBase64 } from '@/utils/hmac';

export { calculateHmac };

/** Signs a request to the mobile API for a shop. */
export function authenticateMobileAPI(shopify_domain: string) {
  const timestamp = Date.now();
  const hmac = calculateHmac(
    JSON.stringify({ shopify_domain, timestamp }),
    toBase64(shopify_domain),
  );
  return { hmac, timestamp };
}

/** Signs the request for the cloud settings. */
export function authenticateCloudAPI() {
  const timestamp = Date.now();
  const secret = toBase64(CONFIG.CLOUD_SECRET);
  return {
    hmac: calculateHmac(JSON.stringify({ secret, timestamp }), toBase64(secret)),
    timestamp,
  };
}
