import { StyleSheet, View } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { goBack } from '@/routing/navigate';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore, type PreviewShop } from '@/stores/shopPreview';
import { useState } from 'react';
import { useIsOpen } from '@/utils/useIsOpen';
import { useAdmin } from '../services/useAdmin';
import { AppPreviewItem } from './AppPreviewItem';
import { FooterPreviewScreen } from './FooterPreviewScreen';
import { tellWhyNot } from './tellWhyNot';

/** Lies over the admin tabs and takes them to another shop. */
export function ListAppPreviewScreen() {
  const shops = useShopPreviewStore((state) => state.previewList);
  const current = useShopAdminStore((state) => state.shopAdminPreview?.shopDomain);
  const { initialAdmin, isLoadingGlobal } = useAdmin();
  const [opening, setOpening] = useState<string | null>();
  const isOpen = useIsOpen();

  const open = async ({ shopDomain, accessToken }: PreviewShop) => {
    setOpening(shopDomain);
    try {
      await initialAdmin({ shopify_domain: shopDomain ?? '', access_token: accessToken });
      if (isOpen.current) goBack(); // who has closed the list already is back
    } catch (error) {
      tellWhyNot(error);
    }
    setOpening(undefined);
  };

  return (
    <View style={styles.screen}>
      <FlatList
        data={shops}
        keyExtractor={({ shopDomain }) => shopDomain ?? ''}
        renderItem={({ item }) => {
          const isActive = item.shopDomain === current;
          return (
            <AppPreviewItem
              shop={item}
              isActive={isActive}
              isRemovable={isActive && shops.length > 1}
              isBusy={isLoadingGlobal}
              isOpening={isLoadingGlobal && item.shopDomain === opening}
              onPress={() => void open(item)}
            />
          );
        }}
      />
      <FooterPreviewScreen hiddenTitle />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
