import { shareIcon } from '@/components/assets/icons';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { completeShareTask } from '@/services/loyalty/completeShareTask';
import type { Product } from '@/services/products/types';
import { getShopInfo } from '@/stores/shopInfo';
import { useTheme } from '@/theme/theme';
import { useQNTrackingEvent } from '@/tracking/useQNTrackingEvent';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { useShare } from './useShare';

/** Passes on the product's address in the online store. */
export function ShareProductButton({ product, color }: { product?: Product; color?: string }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { onShare } = useShare();
  const { handleTrackingShareProduct } = useQNTrackingEvent();

  const press = () => {
    if (!product) return;
    const { onlineStoreUrl, handle, id } = product;
    void onShare(onlineStoreUrl || `${getShopInfo()?.shop.shop_url ?? ''}/products/${handle}`);
    void handleTrackingShareProduct(cleanShopifyPrefix(id));
    completeShareTask();
  };
  return (
    <TouchableOpacity
      accessibilityLabel={t('product:button_share', 'Share')}
      hitSlop={10}
      disabled={!product}
      onPress={press}
    >
      <Icon xml={shareIcon} size={24} color={color || theme.icon_color} />
    </TouchableOpacity>
  );
}
