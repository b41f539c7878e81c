import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useState } from 'react';
import { useWindowDimensions, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Apology } from '@/components/ui/Apology';
import { WrapperNiceModal } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import { addressKind } from '@/utils/addressKind';
import { WebBridge } from '../WebBridge';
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
  const [state, setState] = useState<'loading' | 'open' | 'failed'>('loading');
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
        {state === 'failed' ? (
          <Apology onRetry={() => setState('loading')} />
        ) : (
          <WebBridge
            source={{ uri }}
            userAgent={userAgent}
            accessibilityLabel={t('account:login')}
            onShouldStartLoadWithRequest={({ url }) => mayOpen(url)}
            onLoad={() => setState('open')}
            isFound={state === 'open'}
            onMissing={() => setState('failed')}
          />
        )}
      </View>
    </WrapperNiceModal>
  );
});

const styles = StyleSheet.create({
  body: { marginHorizontal: 0, paddingHorizontal: 0, marginBottom: 0 },
});
