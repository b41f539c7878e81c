import { navigateInApp } from '@/routing/designLinks';
import { runMutation } from '@/services/clients/runMutation';
import { utilsQueryService } from '@/services/utils/utilsQueryService';
import { getCustomer } from '@/stores/appStore';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { eventManager } from '@/tracking/eventManager';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { handleLogout } from './signOut';

/** Deletes the shopper's account for good, and signs them out. A refusal changes nothing. */
export async function handleDeleteCustomer() {
  const { id, email } = getCustomer();
  const user_id = cleanShopifyPrefix(id);
  const shopifyDomain = shopifyDomainSelector(useShopPreviewStore.getState()) ?? '';
  const request = { userId: user_id, shopifyDomain };
  const answer = await runMutation(utilsQueryService.deleteAccount(), request);
  if (!answer.data?.status || getCustomer().id !== id) return;
  eventManager.trackLogout({ email: email ?? '', user_id });
  void handleLogout();
  navigateInApp({ redirectPage: 'account', type: 'navigate' });
}
