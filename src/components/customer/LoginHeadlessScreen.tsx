import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { Webview, WebViewLoadingIndicator } from '@/components/ui/Webview';
import { getLanguageActive } from '@/i18n/languageActive';
import { useTranslation } from '@/i18n/translator';
import type { WebView } from '@/platform/WebView';
import { handleLoginCustomerHeadless, handleLoginWithTokens } from '@/services/customer/signIn';
import { useUtilsStore } from '@/stores/utilsStore';
import { useIsOpen } from './useIsOpen';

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

/** The page on which shoppers of the new customer accounts sign in. */
export function LoginHeadlessScreen({ onSuccess }: { onSuccess?: () => void }) {
  const page = useRef<WebView>(null);
  const isDone = useRef(false);
  const isOpen = useIsOpen();
  const [attempt, setAttempt] = useState(0);
  /** Nothing while it is on its way, empty when none came. */
  const [address, setAddress] = useState<string>();
  // the page would still know who has just signed out, and take them for this shopper
  const isLeaving = useUtilsStore((state) => state.isLogoutHeadless);

  useEffect(() => {
    if (isLeaving) return undefined;
    const timer = setTimeout(async () => {
      const url = await handleLoginCustomerHeadless();
      if (isDone.current) return;
      setAddress(url ? `${url}&locale=${getLanguageActive()}` : '');
    }, DELAY);
    return () => clearTimeout(timer);
  }, [attempt, isLeaving]);

  const retry = () => {
    setAddress(undefined);
    setAttempt(attempt + 1);
  };
  const finish = async (url: string) => {
    const tokens = Object.fromEntries(new URLSearchParams(url.slice(CALLBACK.length)));
    if (isDone.current) return;
    if (!tokens.access_token) return setAddress('');
    isDone.current = true;
    setAddress(undefined);
    try {
      await handleLoginWithTokens(tokens);
      if (isOpen.current) onSuccess?.();
    } catch {
      isDone.current = false;
      setAddress('');
    }
  };

  if (address === undefined) return <WebViewLoadingIndicator />;
  if (!address) return <PageFailed onRetry={retry} />;
  return (
    <Webview
      ref={page}
      source={{ uri: address }}
      onLoad={() => page.current?.injectJavaScript(HIDE_OTHER_WAYS)}
      onShouldStartLoadWithRequest={({ url }) => {
        const isEnd = url.startsWith(CALLBACK);
        if (isEnd) void finish(url);
        return !isEnd;
      }}
      renderError={() => <PageFailed onRetry={retry} />}
    />
  );
}

function PageFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.failed}>
      <View accessibilityRole="alert" style={styles.texts}>
        <Typography fontSize={16} fontWeight={500} textAlign="center">
          {t('account:sign_in_page_failed', 'You are not signed in yet')}
        </Typography>
        <Typography textAlign="center" colorVariant="secondary">
          {t('common:screen_failed_hint', 'Check your connection, then try again.')}
        </Typography>
      </View>
      <Button title={t('common:button_try_again', 'Try again')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  texts: { gap: 8 },
});
