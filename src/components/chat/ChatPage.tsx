import { useState } from 'react';
import { WebBridge, type WebBridgeProps } from '@/components/integrations/WebBridge';
import { WebPageRoom } from '@/components/screen/WebPageRoom';
import { Apology } from '@/components/ui/Apology';
import { WebViewLoadingIndicator } from '@/components/ui/Webview';
import { useTranslation } from '@/i18n/translator';
import { openInAppBrowser } from '@/platform/openInAppBrowser';
import { useLeave } from '@/routing/useLeave';

export interface ChatPageProps extends Omit<
  WebBridgeProps,
  'isFound' | 'isHidden' | 'onMessage' | 'onMissing'
> {
  /** For a page that tells nothing: it counts as open once it has loaded. */
  isSilent?: boolean;
}

/**
 * An outside chat's page. It tells by events when the chat is "open", when it was "close"d and when it has
 * "failed"; a chat that doesn't come can be tried again.
 */
export function ChatPage({ isSilent = false, ...props }: ChatPageProps) {
  const { t } = useTranslation();
  const leave = useLeave();
  const [state, setState] = useState<'opening' | 'open' | 'failed'>('opening');
  const fail = () => setState('failed');
  // an error page of the server's loads like any other
  const open = () => setState((now) => (now === 'failed' ? now : 'open'));
  const hear = ({ event }: Record<string, unknown>) => {
    if (event === 'open') open();
    if (event === 'failed') fail();
    if (event === 'close') leave();
  };

  if (state === 'failed')
    return (
      <Apology message={t('integrations:chat_unreachable')} onRetry={() => setState('opening')} />
    );
  return (
    <WebPageRoom>
      <WebBridge
        startInLoadingState={false}
        onLoad={isSilent ? open : undefined}
        onHttpError={fail}
        // in its own place the link would end the chat
        onOpenWindow={({ nativeEvent }) => void openInAppBrowser(nativeEvent.targetUrl)}
        {...props}
        onMessage={hear}
        isFound={state === 'open'}
        onMissing={fail}
      />
      {state === 'opening' && <WebViewLoadingIndicator />}
    </WebPageRoom>
  );
}
