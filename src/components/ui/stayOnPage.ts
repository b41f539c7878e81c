import { openAddress } from '@/platform/openAddress';
import type { WebViewProps } from '@/platform/WebView';

/** For a page without a way back from where its links would lead: they leave the app. */
export const stayOnPage: WebViewProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame }) => {
  if (isTopFrame === false || /^(about|data|blob):/i.test(url)) return true;
  void openAddress(url);
  return false;
};
