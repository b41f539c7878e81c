import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useRef } from 'react';
import { useWindowDimensions, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Apology } from '@/components/ui/Apology';
import { Webview } from '@/components/ui/Webview';
import { WrapperNiceModal } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import type { WebView } from '@/platform/WebView';
import { addressKind } from '@/utils/addressKind';
import { resultIn } from './hikoPages';

interface HikoProviderModalProps {
  /** The provider's page. */
  uri: string;
  /** Some providers turn away what calls itself a web view. */
  userAgent?: string;
}

/** Height of the panel's title row. */
const TITLE = 52;

/** The pages of a provider such as Google. Resolves with the address at which its sign-in ends. */
export const HikoProviderModal = NiceModal.create(({ uri, userAgent }: HikoProviderModalProps) => {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const modal = useModal();
  const page = useRef<WebView>(null);
  const mayOpen = (url: string) => {
    if (!resultIn(url)) return addressKind(url) === 'page';
    modal.resolve(url);
    modal.remove();
    return false;
  };
  return (
    <WrapperNiceModal fullScreen title={t('account:login')} style={styles.body}>
      {/* the body of a panel is as tall as what stands in it */}
      <View style={{ height: height - top - TITLE }}>
        <Webview
          ref={page}
          source={{ uri }}
          userAgent={userAgent}
          accessibilityLabel={t('account:login')}
          onShouldStartLoadWithRequest={({ url }) => mayOpen(url)}
          renderError={() => <Apology isCover onRetry={() => page.current?.reload()} />}
        />
      </View>
    </WrapperNiceModal>
  );
});

const styles = StyleSheet.create({
  body: { marginHorizontal: 0, paddingHorizontal: 0, marginBottom: 0 },
});
