import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { shopAdminPreviewSelector, useShopAdminStore } from '@/stores/shopAdmin';
import { colors } from '@/theme/palette';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { ShopTitle } from '../access/ShopTitle';
import { tellWhyNot } from '../access/tellWhyNot';
import { usePreviewShop } from '../access/usePreviewShop';
import { CrispChatButton } from '../frame/CrispChatButton';
import { eyeOutlineIcon } from '../icons';

/** Which shop the merchant works on, the way to the others, and a look at it as shoppers see it. */
export function HeaderDashboard() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const shop = useShopAdminStore(shopAdminPreviewSelector);
  const { previewShop, isLoadingShopInfo } = usePreviewShop();

  const preview = () => {
    if (!shop?.shopDomain) return;
    const { shopDomain, themeId } = shop;
    previewShop({ shopifyDomain: shopDomain, themeId }, ({ shop: { email } }) => {
      const properties = { store_domain: shopDomain, email };
      void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_ACCESS_PREVIEW, properties);
    }).catch(tellWhyNot);
  };

  return (
    <View style={[styles.header, { paddingTop: top + 12 }]}>
      <HStack gap={12}>
        <TouchableOpacity
          accessibilityHint={t('zudovod:demolist_pagename')}
          hitSlop={8}
          onPress={() => navigate('ListAppPreviewScreen')}
          style={styles.shop}
        >
          <Image source={shop?.shopLogo} resizeMode="contain" style={styles.logo} />
          {shop && <ShopTitle shop={shop} fontSize={16} fontWeight={600} style={styles.name} />}
          <Icon name="chevron-down-outline" size={20} color={colors.gray1000} />
        </TouchableOpacity>
        <CrispChatButton />
      </HStack>
      <Button
        fullWidth
        title={t('zudovod:button_preview')}
        icon={eyeOutlineIcon}
        iconProps={{ width: 16, height: 16 }}
        isLoading={isLoadingShopInfo}
        onPress={preview}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray300,
    backgroundColor: colors.white,
  },
  shop: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 28, height: 28, borderRadius: 8, borderWidth: 1, borderColor: colors.gray300 },
  name: { flexShrink: 1 },
});
