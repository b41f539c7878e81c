import '@/navigation/root/ElementsList';
import NiceModal from '@ebay/nice-modal-react';
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Toast } from '@/components/ui/Toast';
import { StackNavigator } from '@/navigation/navigators/StackNavigator';
import { navigationRef } from '@/routing/navigationRef';
import { documentTitle, linking } from '@/routing/webAddresses';
import { useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { homeDesign } from './homeDesign';

const keys = ['home', 'search', 'wishlist', 'notification', 'screen=7', 'cart'];

function openShop() {
  const query = new URLSearchParams(window.location.search);
  const { branding, updateBranding, updateNavigation, updateScreen } = useAppDesignStore.getState();
  if (query.get('lumen')) updateBranding({ ...branding, settings: { header_type: 'lumen' } });
  updateScreen('home', [
    { ...homeDesign, id: 1, default: true },
    { ...homeDesign, id: 7, default: false, name: 'Sale', icon: 'grid' },
    { ...homeDesign, id: 9, default: false, name: 'Lookbook' },
  ]);
  updateNavigation({
    bottom_bar: {
      is_enabled: query.get('bar') !== '0',
      icon_with_text: query.get('labels') !== '0',
      data: (query.get('tabs')?.split(',') ?? keys).map((key) => ({ key })),
    },
    side_menu: { is_enabled: true, data: [], settings: {} },
  });
  useShopInfoStore.getState().setShopInfo({
    shop: { name: 'Harbour & Co' },
    plugins: [{ key: 'wishlist_require_login', status: query.get('guard') === '1' }],
  } as ShopInfo);
}

/** The whole shop's navigation over a small design; "&bar=0" is a shop without a bottom bar, "&lumen=1" has large titles. */
export default function Navigation() {
  useState(openShop);
  return (
    <View style={{ position: 'fixed' as never, inset: 0 }}>
      <NavigationContainer ref={navigationRef} linking={linking} documentTitle={documentTitle}>
        <NiceModal.Provider>
          <StackNavigator />
        </NiceModal.Provider>
      </NavigationContainer>
      <Toast />
    </View>
  );
}
