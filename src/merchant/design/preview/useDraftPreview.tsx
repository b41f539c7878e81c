import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet } from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { getShopDetail, useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useUtilsStore } from '@/stores/utilsStore';
import { colors } from '@/theme/palette';
import { tellWhyNot } from '../../access/tellWhyNot';
import { usePreviewShop } from '../../access/usePreviewShop';

interface PreviewButtonProps {
  isOpening: boolean;
  onPress: () => void;
}

function PreviewButton({ isOpening, onPress }: PreviewButtonProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      disabled={isOpening}
      aria-busy={isOpening}
      hitSlop={8}
      onPress={onPress}
      style={styles.button}
    >
      {isOpening ? (
        <ActivityIndicator color={colors.blue700} />
      ) : (
        <Typography fontWeight={500} color={colors.blue700}>
          {t('zudovod:button_preview')}
        </Typography>
      )}
    </TouchableOpacity>
  );
}

/**
 * Puts "Preview" into an editor's header, which opens the shop with the unsaved changes in it. The editor stays
 * below. `isValid` may hold the merchant back, and tells why.
 */
export function useDraftPreview(mode: 'branding' | 'navigation', isValid?: () => boolean) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { previewShop, isLoadingShopInfo } = usePreviewShop();

  const preview = useEffectEvent(async () => {
    Keyboard.dismiss();
    const shop = useShopAdminStore.getState().shopAdminPreview;
    if (!shop?.shopDomain || isValid?.() === false) return;
    await previewShop(
      {
        shopifyDomain: shop.shopDomain,
        themeId: shop.themeId || getShopDetail()?.theme_id,
        mode: 'preview',
      },
      () => {
        useUtilsStore.getState().setUtilsStore({ previewDataMode: mode });
        // who works on the live theme gets whichever is live when they next open the shop
        const { shopDomain, themeId } = shop;
        useShopPreviewStore.getState().addToPreviewList({ shopDomain, themeId });
      },
    );
  });
  useLayoutEffect(() => {
    const onPress = () => void preview().catch(tellWhyNot);
    navigation.setOptions({
      headerRight: () => <PreviewButton isOpening={isLoadingShopInfo} onPress={onPress} />,
    });
  }, [navigation, isLoadingShopInfo]);

  // Without the editor there are no unsaved changes to look at.
  useEffect(
    () => () => {
      const { previewDataMode, setUtilsStore } = useUtilsStore.getState();
      if (previewDataMode === mode) setUtilsStore({ previewDataMode: '' });
    },
    [mode],
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
