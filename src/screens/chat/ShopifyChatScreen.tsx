import { CONFIG } from '@/config/config';
import { getLanguageActive } from '@/i18n/languageActive';
import { markPlace } from '@/routing/markPlace';
import { useCartActions } from '@/services/cart/useCartActions';
import { buyNow } from '@/services/delivery/buyNow';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { readInboxLink } from './inboxLinks';
import { shopifyInboxJavascript } from './inboxScript';
import { openLink, ShopChat } from './ShopChat';

/** Shopify's own chat with the shop. What people put into the cart there lands in the app's cart. */
export function ShopifyChatScreen() {
  const shop = useShopPreviewStore(shopifyDomainSelector) ?? '';
  const { addToCart, applyDiscountCode } = useCartActions();
  const uri = `${CONFIG.API_URL}/api/mobile/v1/integrations/shopify-inbox?is_setting=1&shopify_domain=${shop}`;

  const follow = async (url: string) => {
    const link = readInboxLink(url);
    if (!link) openLink(url);
    if (link?.kind === 'add') await addToCart([link.line]);
    if (link?.kind === 'buy') await buyNow(link.line, markPlace());
    if (link?.kind === 'discount')
      await applyDiscountCode({ action: 'apply', payload: { inputDiscountCode: link.code } });
  };
  return (
    <ShopChat
      source={{ uri }}
      script={shop && shopifyInboxJavascript(shop, getLanguageActive())}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // what the chat loads into itself is its own affair; only iPhones ask for that
        if (url === uri || isTopFrame === false) return true;
        void follow(url);
        return false;
      }}
      onOpenWindow={({ nativeEvent }) => void follow(nativeEvent.targetUrl)}
    />
  );
}
