import { navigateNow } from '@/routing/navigate';
import type { Product } from '@/services/products/types';

/**
 * Shopify takes what is sold by subscription alone only with one of its plans, and those can be chosen in the online
 * store. Opens the product's page there and tells so; any other product is bought here.
 */
export function openSubscription({ requiresSellingPlan, onlineStoreUrl }: Partial<Product> = {}) {
  if (!requiresSellingPlan || !onlineStoreUrl) return false;
  navigateNow('WebviewScreen', { url: onlineStoreUrl });
  return true;
}
