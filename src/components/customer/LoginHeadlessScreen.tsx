import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useSaidAloud } from '@/components/ui/useSaidAloud';
import { Webview, WebViewLoadingIndicator } from '@/components/ui/Webview';
import { getLanguageActive } from '@/i18n/languageActive';
import { useTranslation } from '@/i18n/translator';
import { PageKeyboardRoom } from '@/platform/KeyboardRoom';
import type { WebView } from '@/platform/WebView';
import { paySignOuts } from '@/services/customer/accountSignOut';
import { isBrowserSignIn } from '@/services/customer/browserSignIn';
import { handleLoginCustomerHeadless, handleLoginWithTokens } from '@/services/customer/signIn';
import { useIsOpen } from '@/utils/useIsOpen';

/** The address at which the shop's sign-in page ends; it carries the tokens. */
const CALLBACK = 'quenlo://authorize';
/** Milliseconds: the sheet comes first. */
const DELAY = 100;

/** Signing in through another app would not come back here. */
const HIDE_OTHER_WAYS = `
  var style = document.createElement('style');
  style.textContent = '.shop-login-button-wrapper, .or-separator { display: none !important; }';
  document.head.appendChild(style);
  true;`;

interface Page {
  /** Empty when none came. */
  address: string;
  /** Opens without the cookies of the customer before, who could not be signed out. */
  isPrivate?: boolean;
  /** Nobody can sign in yet: the customer before is still signed in there. */
  isTaken?: boolean;
}

/**
 * The page would take whoever signs in next for a customer that it still knows. Who tries again is not kept out by a
 * sign-out that never gets an answer.
 */
async function findPage(isRetry: boolean): Promise<Page> {
  const signOut = await paySignOuts();
  if (signOut === 'unanswered' && !isRetry) return { address: '', isTaken: true };
  const url = await handleLoginCustomerHeadless();
  const address = url ? `${url}&locale=${getLanguageActive()}` : '';
  return { address, isPrivate: signOut !== 'done' };
}

/** The page on which shoppers of the new customer accounts sign in. */
export function LoginHeadlessScreen({ onSuccess }: { onSuccess?: () => void }) {
  const view = useRef<WebView>(null);
  const isDone = useRef(false);
  const isOpen = useIsOpen();
  const [attempt, setAttempt] = useState(0);
  /** Nothing while it is on its way. */
  const [page, setPage] = useState<Page>();

  useEffect(() => {
    const timer = setTimeout(async () => {
      const found = await findPage(attempt > 0);
      if (!isDone.current) setPage(found);
    }, DELAY);
    return () => clearTimeout(timer);
  }, [attempt]);

  const retry = () => {
    setPage(undefined);
    setAttempt(attempt + 1);
  };
  const finish = async (url: string) => {
    const tokens = Object.fromEntries(new URLSearchParams(url.slice(CALLBACK.length)));
    if (isDone.current) return;
    if (!tokens.access_token) return setPage({ address: '' });
    isDone.current = true;
    setPage(undefined);
    try {
      await handleLoginWithTokens(tokens, page?.address);
      if (isOpen.current) onSuccess?.();
    } catch {
      isDone.current = false;
      setPage({ address: '' });
    }
  };

  if (!page) return <WebViewLoadingIndicator />;
  if (!page.address) return <PageFailed isTaken={page.isTaken} onRetry={retry} />;
  return (
    <PageKeyboardRoom>
      <Webview
        ref={view}
        source={{ uri: page.address }}
        incognito={page.isPrivate}
        onLoad={() => view.current?.injectJavaScript(HIDE_OTHER_WAYS)}
        onShouldStartLoadWithRequest={(request) => {
          const isEnd = request.url.startsWith(CALLBACK);
          if (isEnd) void finish(request.url);
          return !isEnd && !isBrowserSignIn(request);
        }}
        renderError={() => <PageFailed onRetry={retry} />}
      />
    </PageKeyboardRoom>
  );
}

function PageFailed({ isTaken, onRetry }: { isTaken?: boolean; onRetry: () => void }) {
  const { t } = useTranslation();
  const title = isTaken ? t('account:sign_out_failed') : t('account:sign_in_page_failed');
  const hint = t('common:screen_failed_hint');
  useSaidAloud(`${title}. ${hint}`);
  return (
    <View style={styles.failed}>
      <View accessibilityRole="alert" style={styles.texts}>
        <Typography fontSize={16} fontWeight={500} textAlign="center">
          {title}
        </Typography>
        <Typography textAlign="center" colorVariant="secondary">
          {hint}
        </Typography>
      </View>
      <Button title={t('common:button_try_again')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  texts: { gap: 8 },
});
