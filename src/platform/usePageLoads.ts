import { useRef } from 'react';
import { Platform } from 'react-native';
import type { WebViewProps } from './WebView';

type Events = Pick<WebViewProps, 'onLoadStart' | 'onLoadEnd' | 'onNavigationStateChange'>;

/** Whether a start brings a page. iPhones say `loading` of none; theirs without one differ behind the "#" alone. */
const isLoading = (url: string, loading: boolean, before: string) =>
  Platform.OS === 'ios'
    ? !url.includes('#') || url.split('#')[0] !== before.split('#')[0]
    : loading;

/**
 * Tells when a web view's pages load; of those that people go back to, only the end. A page that just gives itself
 * another address does not load, though on Android that "starts", and on iPhones it "ends".
 */
export function usePageLoads(tell: { onStart: () => void; onEnd: () => void }): Events {
  const address = useRef('');
  const isUnderWay = useRef(true); // browsers don't tell that the first page starts
  return {
    onLoadStart: ({ nativeEvent: { url, loading, navigationType } }) => {
      if (!isLoading(url, loading, address.current)) return;
      isUnderWay.current = true;
      if (navigationType !== 'backforward') tell.onStart();
    },
    onLoadEnd: ({ nativeEvent }) => {
      if (isUnderWay.current) tell.onEnd();
      isUnderWay.current &&= nativeEvent.loading; // it was the address alone, and the end is still to come
    },
    onNavigationStateChange: ({ url }) => {
      address.current = url;
    },
  };
}
