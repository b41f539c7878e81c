import { shareIcon } from '@/components/assets/icons';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { completeShareTask } from '@/services/loyalty/completeShareTask';
import type { Product } from '@/services/products/types';
import { getShopInfo } from '@/stores/shopInfo';
import { useTheme } from '@/theme/theme';
import { useQNTrackingEvent } from '@/tracking/useQNTrackingEvent';
import { useOnce } from '@/utils/once';
import { pause } from '@/utils/pause';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { useShare } from './useShare';

/** Milliseconds until the system's sheet lies over the button. */
const SHEET_COMES = 500;

/** Passes on the product's address in the online store. */
export function ShareProductButton({ product, color }: { product?: Product; color?: string }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { onShare } = useShare();
  const { handleTrackingShareProduct } = useQNTrackingEvent();

  const press = useOnce(async () => {
    if (!product) return;
    const { onlineStoreUrl, handle, id } = product;
    void onShare(onlineStoreUrl || `${getShopInfo()?.shop.shop_url ?? ''}/products/${handle}`);
    void handleTrackingShareProduct(cleanShopifyPrefix(id));
    completeShareTask();
    await pause(SHEET_COMES);
  });
  return (
    <TouchableOpacity
      accessibilityLabel={t('product:button_share')}
      hitSlop={10}
      disabled={!product}
      onPress={() => void press()}
    >
      <Icon xml={shareIcon} size={24} color={color || theme.icon_color} />
    </TouchableOpacity>
  );
}
