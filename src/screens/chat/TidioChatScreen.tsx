import { useState } from 'react';
import { useChatKey } from '@/components/chat/useSupportChat';
import { getLanguageActive } from '@/i18n/languageActive';
import { useAppStore } from '@/stores/appStore';
import { shopSite } from '@/stores/shopInfo';
import { ShopChat } from './ShopChat';
import { tidioPage } from './tidioPage';

/** Tidio's chat with the shop. */
export function TidioChatScreen() {
  const publicKey = useChatKey();
  // a page given anew would begin the chat anew
  const [source] = useState(() => {
    const { customer } = useAppStore.getState();
    const html = tidioPage({ publicKey, customer, language: getLanguageActive() });
    // a page without an address may keep nothing: whoever came back would be a stranger, without their messages
    return { html, baseUrl: shopSite() };
  });
  return <ShopChat source={source} />;
}
