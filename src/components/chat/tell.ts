import { scriptValue } from '@/utils/scriptValue';

/** The line of a page's script that tells `ChatPage` how the chat is. */
export const tell = (event: 'open' | 'close' | 'failed') =>
  `window.ReactNativeWebView.postMessage(${scriptValue(JSON.stringify({ event }))});`;
