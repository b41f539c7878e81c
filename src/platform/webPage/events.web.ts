import type { WebViewProps } from 'react-native-webview';

/** What a page in a frame tells the app, and asks it. */
export interface PageEvents {
  onStart: (url: string, isHistory: boolean) => void;
  /** The page stays, and has given itself another address. */
  onMove: (url: string) => void;
  onEnd: (url: string, title?: string) => void;
  /** In place of the page the server sent an error, which is shown. */
  onRefused: (url: string, statusCode: number) => void;
  /** The page did not arrive. */
  onFail: (url: string) => void;
  onMessage: (data: string, url: string, title?: string) => void;
  /** Whether the page may go to an address. */
  mayOpen: (url: string) => boolean;
  /** Run before the page's own scripts. */
  firstScript?: string;
  /** Run when the page has loaded. */
  lastScript?: string;
}

export interface PageFrame {
  run: (code: string) => void;
  reload: () => void;
  close: () => void;
}

/** What the phones' web view tells of a page with each event. */
export const stateOf = (url: string, more = {}) => ({
  url,
  title: '',
  loading: false,
  canGoBack: false,
  canGoForward: false,
  ...more,
});

/** Hands a page's events to the properties of the phones' web view. */
export function eventsOf(props: WebViewProps): PageEvents {
  const event = (url: string, more = {}) => ({ nativeEvent: stateOf(url, more) }) as never;
  const start = (url: string, more: object) => {
    props.onLoadStart?.(event(url, more));
    props.onNavigationStateChange?.(stateOf(url, more) as never);
  };
  return {
    firstScript: props.injectedJavaScriptBeforeContentLoaded,
    lastScript: props.injectedJavaScript,
    mayOpen: (url) =>
      props.onShouldStartLoadWithRequest?.({
        ...stateOf(url),
        isTopFrame: true,
        lockIdentifier: 0,
        navigationType: 'click',
      }) !== false,
    onMessage: (data, url, title = '') => props.onMessage?.(event(url, { data, title })),
    onStart: (url, isHistory) =>
      start(url, { loading: true, navigationType: isHistory ? 'backforward' : 'click' }),
    onMove: (url) => start(url, { loading: false }), // as on Android
    onFail: (url) => {
      props.onError?.(event(url, { code: -1, description: 'The page did not arrive.' }));
      props.onLoadEnd?.(event(url));
    },
    onRefused: (url, statusCode) =>
      props.onHttpError?.(event(url, { statusCode, description: '' })),
    onEnd: (url, title = '') => {
      props.onLoad?.(event(url, { title }));
      props.onLoadEnd?.(event(url, { title }));
      props.onNavigationStateChange?.(stateOf(url, { title }) as never);
    },
  };
}
