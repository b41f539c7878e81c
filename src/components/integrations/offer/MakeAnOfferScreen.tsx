import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/ui/CloseButton';
import { SafeAreaView } from '@/components/ui/SafeAreaView';
import { useTranslation } from '@/i18n/translator';
import { AboveKeyboard } from '@/platform/KeyboardRoom';
import { usePageLoads } from '@/platform/usePageLoads';
import type { WebView } from '@/platform/WebView';
import { useLeave } from '@/routing/useLeave';
import { useParams } from '@/routing/useParams';
import { useShopInfoStore } from '@/stores/shopInfo';
import { toast } from '@/stores/toast';
import { useTheme } from '@/theme/theme';
import { WebBridge } from '../WebBridge';
import { MakeAnOfferSkeleton } from './MakeAnOfferSkeleton';
import {
  MAO_POST_MESSAGE,
  triggerButtonClickScript,
  triggerCloseButtonClickScript,
} from './offerScripts';

/** Milliseconds that the dialog takes to open. */
const OPENING = 1000;

/** Where shoppers name a price of their own: a dialog of the offer app in the product's web page. */
export function MakeAnOfferScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { handled } = useParams('MakeAnOfferScreen');
  const domain = useShopInfoStore((state) => state.shopInfo?.shop.domain_url) ?? '';
  const page = useRef<WebView>(null);
  const [loading, setLoading] = useState(true);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(opening.current), []);

  const leave = useLeave();
  const giveUp = (message: string) => {
    if (leave()) toast.show({ variant: 'danger', message });
  };
  const cover = () => {
    clearTimeout(opening.current);
    setLoading(true);
  };
  const loads = usePageLoads({
    onStart: cover,
    onEnd: () => {
      cover();
      page.current?.injectJavaScript(triggerButtonClickScript);
    },
  });
  const hear = ({ type, payload }: Record<string, unknown>) => {
    if (type === MAO_POST_MESSAGE.MAKE_AN_OFFER_BUTTON_CLICKED) {
      clearTimeout(opening.current);
      opening.current = setTimeout(() => {
        setLoading(false);
        page.current?.injectJavaScript(triggerCloseButtonClickScript);
      }, OPENING);
    }
    if (type === MAO_POST_MESSAGE.NOT_FOUND_BUTTON) giveUp(t('integrations:page_failed'));
    if (type === MAO_POST_MESSAGE.DIV_DISPLAY_CHANGED && payload === 'none') leave();
  };

  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: theme.background }]}>
      <View style={styles.header}>
        <CloseButton size={24} onPress={leave} />
      </View>
      <AboveKeyboard style={styles.screen}>
        <WebBridge
          page={page}
          source={{ uri: `https://${domain.replace(/^https?:\/\//, '')}/products/${handled}` }}
          startInLoadingState={false}
          {...loads}
          onMessage={hear}
          isFound={!loading}
          onMissing={() => giveUp(t('integrations:page_unreachable'))}
        />
        {loading ? <MakeAnOfferSkeleton /> : null}
      </AboveKeyboard>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { alignItems: 'flex-end', paddingHorizontal: 16, paddingVertical: 10 },
});
