import { useIsFetching } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';
import { Webview, type WebviewProps } from '@/components/ui/Webview';
import { hiddenPage } from '@/platform/hiddenPage';
import type { WebView } from '@/platform/WebView';
import { recordOf } from '@/utils/records';

/** Milliseconds in which a page has to show what it was opened for. */
const PATIENCE = 30_000;
/** Milliseconds without a question to a server, after which the screen around counts as complete. */
const QUIET = 1000;
/** Milliseconds after which a hidden page no longer waits for an answer that does not come. */
const LONGEST_QUESTION = 8000;

export interface WebBridgeProps extends Omit<WebviewProps, 'ref' | 'onMessage'> {
  /** Where the caller gets hold of the page, to run more scripts in it. */
  page?: RefObject<WebView | null>;
  /** Runs in each page once it has loaded. */
  script?: string;
  /** Hears the records that pages post as JSON, and from where; anything else they post is ignored. */
  onMessage?: (message: Record<string, unknown>, url: string) => void;
  /** Whether to listen to the page of this address. Without it, all pages count. */
  mayTell?: (url: string) => boolean;
  /** Whether the page has shown what it was opened for. */
  isFound?: boolean;
  /** Told once, when the page did not load or was not `isFound` in time. */
  onMissing?: () => void;
  /** Works unseen, and begins when the screen around has all that it shows. */
  isHidden?: boolean;
  /** Somebody waits for what a hidden page tells: it begins at once. */
  isAwaited?: boolean;
}

function messageOf(data: string) {
  try {
    return recordOf(JSON.parse(data));
  } catch {
    return undefined;
  }
}

/** A page of an outside app in which the app runs scripts, and which answers by messages. */
export function WebBridge({ isHidden = false, isAwaited = false, ...props }: WebBridgeProps) {
  const page = <BridgePage {...props} />;
  return isHidden ? <Hidden isAwaited={isAwaited}>{page}</Hidden> : page;
}

function Hidden({ isAwaited, children }: { isAwaited: boolean; children: ReactNode }) {
  const isAsking = useIsFetching() > 0;
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setDue, isAsking ? LONGEST_QUESTION : QUIET, true);
    return () => clearTimeout(timer);
  }, [isAsking]);
  return isDue || isAwaited ? (
    <View aria-hidden pointerEvents="none" style={hiddenPage}>
      {children}
    </View>
  ) : null;
}

function BridgePage({
  page,
  script,
  onMessage,
  mayTell,
  isFound = false,
  onMissing,
  onLoad,
  onError,
  ...props
}: Omit<WebBridgeProps, 'isHidden' | 'isAwaited'>) {
  const own = useRef<WebView>(null);
  const view = page ?? own;
  const hasEnded = useRef(false);
  const end = () => {
    if (!hasEnded.current) onMissing?.();
    hasEnded.current = true;
  };
  const endLate = useEffectEvent(end);
  useEffect(() => {
    if (isFound) return undefined;
    const timer = setTimeout(() => endLate(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isFound]);

  return (
    <Webview
      ref={view}
      onLoad={(event) => {
        if (script) view.current?.injectJavaScript(script);
        onLoad?.(event);
      }}
      onMessage={({ nativeEvent }) => {
        const message = messageOf(nativeEvent.data);
        if (message && mayTell?.(nativeEvent.url) !== false) onMessage?.(message, nativeEvent.url);
      }}
      onError={(event) => {
        onError?.(event);
        end();
      }}
      {...props}
    />
  );
}
