import NiceModal from '@ebay/nice-modal-react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import type { PreviewShop } from '@/stores/shopPreview';
import { colors } from '@/theme/palette';
import { RemovePreviewShopModal } from './RemovePreviewShopModal';
import { ShopTitle } from './ShopTitle';

interface AppPreviewItemProps {
  shop: PreviewShop;
  /** The admin tabs work on it. */
  isActive: boolean;
  isRemovable: boolean;
  /** Some shop is being opened. */
  isBusy: boolean;
  isOpening: boolean;
  onPress: () => void;
}

/** A shop to switch to. */
export function AppPreviewItem({
  shop,
  isActive,
  isRemovable,
  isBusy,
  isOpening,
  onPress,
}: AppPreviewItemProps) {
  const { t } = useTranslation();
  const { shopDomain, shopLogo } = shop;
  return (
    <HStack gap={0} style={[isActive && styles.active, isBusy && styles.busy]}>
      <TouchableOpacity
        aria-selected={isActive}
        aria-busy={isOpening}
        disabled={isActive || isBusy}
        onPress={onPress}
        style={styles.row}
      >
        <Image source={shopLogo} resizeMode="contain" style={styles.logo} />
        <ShopTitle shop={shop} fontWeight={isActive ? 600 : 400} style={styles.name} />
        {isOpening ? <ActivityIndicator size={20} color={colors.gray1000} /> : null}
      </TouchableOpacity>
      {isRemovable ? (
        <TouchableOpacity
          aria-label={t('zudovod:button_remove')}
          onPress={() =>
            void NiceModal.show(RemovePreviewShopModal, { shopifyDomain: shopDomain ?? '' })
          }
          style={styles.remove}
        >
          <Icon name="close-outline" size={22} color={colors.gray800} />
        </TouchableOpacity>
      ) : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  active: { backgroundColor: colors.gray300 },
  busy: { opacity: 0.7 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  logo: { width: 40, height: 40, borderRadius: 8, borderWidth: 1, borderColor: colors.gray300 },
  name: { flex: 1 },
  remove: { width: 54, height: 54, alignItems: 'center', justifyContent: 'center' },
});
