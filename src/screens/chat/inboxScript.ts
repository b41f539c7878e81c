import { tell } from '@/components/chat/tell';
import { searchPage } from '@/components/integrations/pageScripts';
import { scriptValue } from '@/utils/scriptValue';

/**
 * Opens the chat as soon as Shopify has put it into the page. Its own button to open it goes, and its
 * button to close it closes the screen instead.
 */
export const shopifyInboxJavascript = (shop: string, locale: string) => `
window.Shopify = Object.assign(window.Shopify || {}, ${scriptValue({ locale, shop })});
${searchPage({
  every: 600,
  looks: 50,
  look: `
  // the one that Shopify gives its newer themes
  var newer = document.querySelector('shopify-chat');
  if (newer && newer.show) {
    document.addEventListener('shopify-chat:close', function () { ${tell('close')} });
    newer.show();
    ${tell('open')}
    return true;
  }
  var chat = document.querySelector('inbox-online-store-chat');
  var inside = chat && chat.shadowRoot;
  var toggle = inside && inside.querySelector('.chat-toggle');
  if (!toggle) return false;
  var isOpen = false;
  try { isOpen = JSON.parse(localStorage.getItem('shopifyChatData')).isOpen; } catch (error) {}
  toggle.style.display = 'none';
  if (!isOpen) toggle.click();
  // before the chat's own listeners, also those of a button that it draws anew
  inside.addEventListener('click', function (event) {
    if (!event.target.closest('[name=closeChat]')) return;
    event.stopImmediatePropagation();
    ${tell('close')}
  }, true);
  ${tell('open')}
  return true;`,
})}`;
