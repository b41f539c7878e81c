import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Header } from '@/components/header/Header';
import { WebPageRoom } from '@/components/screen/WebPageRoom';
import { CloseButton } from '@/components/ui/CloseButton';
import { WebViewLoadingIndicator } from '@/components/ui/Webview';
import { useTranslation } from '@/i18n/translator';
import type { WebView } from '@/platform/WebView';
import { useLeave } from '@/routing/useLeave';
import { useParams } from '@/routing/useParams';
import { usePageCart } from '@/services/cart/usePageCart';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { toast } from '@/stores/toast';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { WebBridge } from '../WebBridge';
import { EA_POST_MESSAGE, EA_SCRIPT, ownCartCookie } from './bookingPage';

/** The booking on the product's web page, which puts the appointment into the app's cart. */
export function ProductDetailBookingModal() {
  const { t } = useTranslation();
  const { handle = '', variantId = '' } = useParams('ProductDetailBookingModalScreen');
  const domain = useShopPreviewStore(shopifyDomainSelector) ?? '';
  const { cartId, isReady } = usePageCart();
  const page = useRef<WebView>(null);
  const [isOpen, setOpen] = useState(false);
  /** Where the shop's website has led: it may have a host of its own. */
  const [address, setAddress] = useState('');
  const variant = encodeURIComponent(cleanShopifyPrefix(variantId));
  const uri = `https://${domain}/products/${encodeURIComponent(handle)}?variant=${variant}`;

  const giveCart = useEffectEvent(() => {
    if (address) page.current?.injectJavaScript(ownCartCookie(cartId, address));
  });
  useEffect(() => giveCart(), [cartId, address]);

  const leave = useLeave();
  const giveUp = () => {
    const message = t('integrations:page_failed');
    if (leave()) toast.show({ variant: 'danger', message });
  };
  const hear = ({ type }: Record<string, unknown>, url: string) => {
    if (type === EA_POST_MESSAGE.SELECT_TIME_BUTTON_CLICKED) setOpen(true);
    if (type === EA_POST_MESSAGE.WEB_DOMAIN) setAddress(url);
    if (type === EA_POST_MESSAGE.NOT_FOUND_BUTTON) giveUp();
  };

  return (
    <>
      <Header headerLeft={null} headerRight={<CloseButton size={24} onPress={leave} />} />
      <WebPageRoom>
        {isReady && (
          <WebBridge
            page={page}
            source={{ uri }}
            accessibilityLabel={t('integrations:button_select_time')}
            cacheEnabled={false}
            injectedJavaScriptBeforeContentLoaded={ownCartCookie(cartId, uri)}
            script={EA_SCRIPT}
            isFound={isOpen}
            onMessage={hear}
            onMissing={giveUp}
          />
        )}
        {!isOpen && <WebViewLoadingIndicator />}
      </WebPageRoom>
    </>
  );
}
