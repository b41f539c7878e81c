import { act, screen } from '@testing-library/react-native';
import { WebView, type WebViewProps } from '@/platform/WebView';
import { stateOf } from '@/platform/webPage/events.web';

/** The hand on the page of a web view: it tells the app what Android would, and no more. */
export function webPage(find = () => screen.UNSAFE_getByType(WebView)) {
  const props = () => find().props as WebViewProps;
  const event = (url: string, more = {}) => ({ nativeEvent: stateOf(url, more) }) as never;
  const start = (url: string, loading: boolean) => {
    props().onLoadStart?.(event(url, { loading }));
    props().onNavigationStateChange?.(stateOf(url, { loading }) as never);
  };
  const end = (url: string) => {
    props().onLoad?.(event(url));
    props().onLoadEnd?.(event(url));
    props().onNavigationStateChange?.(stateOf(url) as never);
  };
  return {
    props,
    /** Whether a link, or a frame, may lead there: which of them asks is not said. */
    async mayOpen(url: string) {
      let answer: boolean | undefined;
      await act(async () => {
        answer = props().onShouldStartLoadWithRequest?.(
          stateOf(url, { lockIdentifier: 1 }) as never,
        );
      });
      return answer !== false;
    },
    load: (url: string) =>
      act(async () => {
        start(url, true);
        end(url);
      }),
    /** The page stays, and gives itself another address: that "starts" and never ends. */
    moveTo: (url: string) => act(async () => start(url, false)),
    /** What does not arrive "ends" all the same, before it is told to have failed. */
    fail: (url: string) =>
      act(async () => {
        start(url, true);
        end(url);
        props().onError?.(event(url, { code: -2, description: 'net::ERR_FAILED' }));
        props().onLoadEnd?.(event(url));
      }),
    /** The phone needs room: it ends the page's process. */
    endProcess: () =>
      act(async () => props().onRenderProcessGone?.(event('', { didCrash: false }))),
    /** Of the page that speaks come only scheme and host. */
    post: (data: string, url = 'https://shop.example/page') =>
      act(async () => props().onMessage?.(event(new URL(url).origin, { data }))),
  };
}
