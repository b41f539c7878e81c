import { tell } from '@/components/chat/tell';
import { searchPage } from '@/components/integrations/pageScripts';
import { CONFIG } from '@/config/config';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { ShopChat } from './ShopChat';

/** Opens the chat, and takes away its own button to close it, which would leave an empty page. */
const openChat = searchPage({
  every: 300,
  looks: Infinity,
  look: `
  if (!window.GorgiasChat) return false;
  GorgiasChat.open();
  ${tell('open')}
  var hidings = 0;
  var hiding = setInterval(function () {
    hidings += 1;
    if (hidings === 10) clearInterval(hiding);
    try {
      document.querySelector('iframe').contentDocument.querySelector('button').style.display = 'none';
    } catch (error) {} // not there yet, or another site's
  }, 500);
  return true;`,
});

/** Gorgias' chat with the shop. */
export function GorgiasScreen() {
  const shop = useShopPreviewStore(shopifyDomainSelector) ?? '';
  const uri = `${CONFIG.API_URL}/api/mobile/v1/integrations/gorgias?shopify_domain=${shop}`;
  return <ShopChat source={{ uri }} script={openChat} />;
}
