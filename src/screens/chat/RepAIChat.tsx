import { useChatKey } from '@/components/chat/useSupportChat';
import { CONFIG } from '@/config/config';
import { RepAIJavaScript, repAIPage } from './repAIPage';
import { ShopChat } from './ShopChat';

const source = { html: repAIPage, baseUrl: CONFIG.REP_AI_URL };

/** Rep AI's chat with the shop. */
export function RepAIChat() {
  return <ShopChat source={source} script={RepAIJavaScript(useChatKey())} />;
}
