import { useState } from 'react';
import { ChatPage } from '@/components/chat/ChatPage';
import { useChatKey } from '@/components/chat/useSupportChat';
import { getLanguageActive } from '@/i18n/languageActive';
import { useAppStore } from '@/stores/appStore';
import { tidioPage } from './tidioPage';

/** Tidio's chat with the shop. */
export function TidioChatScreen() {
  const publicKey = useChatKey();
  // a page given anew would begin the chat anew
  const [html] = useState(() => {
    const { customer } = useAppStore.getState();
    return tidioPage({ publicKey, customer, language: getLanguageActive() });
  });
  return <ChatPage source={{ html }} />;
}
