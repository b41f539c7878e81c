import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedFlatList } from '@/components/ui/FlatList';
import { SvgText } from '@/components/ui/SvgText';
import { useTranslation } from '@/i18n/translator';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { HeaderPreviewNavigator } from '../frame/HeaderPreviewNavigator';
import { useHeaderTitle } from '../frame/useHeaderTitle';
import { scanPicture } from '../icons';
import { FooterPreviewScreen } from './FooterPreviewScreen';
import { PreviewCard } from './PreviewCard';
import { useOpenShop } from './useOpenShop';

/** The merchant's first page: the shops that this device knows, and the way to another one. */
export function PreviewScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const shops = useShopPreviewStore((state) => state.previewList);
  const { scrollHandler, setHeaderHeight } = useHeaderTitle('zudovod:demolist_pagename');
  const { opening, preview, openTab } = useOpenShop();

  const isEmpty = shops.length === 0;
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: !isEmpty });
  }, [navigation, isEmpty]);

  return (
    <View testID="PreviewScreen" style={styles.screen}>
      <AnimatedFlatList
        data={shops}
        keyExtractor={({ shopDomain }) => shopDomain ?? ''}
        onScroll={scrollHandler}
        scrollEnabled={!isEmpty}
        contentContainerStyle={[styles.list, isEmpty && styles.empty]}
        ListHeaderComponent={
          isEmpty ? undefined : (
            <HeaderPreviewNavigator
              title={t('zudovod:demolist_pagename')}
              description={t('zudovod:demolist_description')}
              onHeaderHeight={setHeaderHeight}
            />
          )
        }
        ListEmptyComponent={
          <View>
            <SvgText xml={scanPicture} width={252} height={252} />
          </View>
        }
        renderItem={({ item }) => (
          <PreviewCard
            shop={item}
            isBusy={Boolean(opening)}
            opening={opening?.shopDomain === item.shopDomain ? opening?.way : undefined}
            onPreview={preview}
            onOpenTab={openTab}
          />
        )}
      />
      <FooterPreviewScreen />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 8 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
