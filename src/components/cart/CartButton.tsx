import { cartIcon } from '@/components/assets/firstIcons';
import { HeaderIcon } from '@/components/header/HeaderIcon';
import type { IconProps } from '@/components/ui/Icon';
import { TouchableOpacity, type TouchableOpacityProps } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useCartData } from '@/services/cart/useCartData';
import { useBranding } from '@/theme/theme';

interface CartButtonProps extends TouchableOpacityProps {
  color?: string;
  size?: number;
  customIconProps?: IconProps;
  /** In the header of a product's page. */
  isHeader?: boolean;
}

/** Opens the cart, and tells how much is in it. */
export function CartButton({
  color,
  size = 24,
  customIconProps,
  isHeader = false,
  ...props
}: CartButtonProps) {
  const { t } = useTranslation();
  const url = useBranding().branding.elements?.cart?.settings?.icon_url;
  const { totalQuantity } = useCartData();
  return (
    <TouchableOpacity
      testID={isHeader ? 'product-detail-header-cart' : 'cart-button'}
      accessibilityLabel={[t('cart_checkout:pagename'), totalQuantity].filter(Boolean).join(', ')}
      hitSlop={(44 - size) / 2}
      onPress={() => navigate('CartNavigator', { screen: 'CartScreen' })}
      {...props}
    >
      <HeaderIcon
        url={url}
        xml={cartIcon}
        size={size}
        color={color}
        badge={totalQuantity}
        {...customIconProps}
      />
    </TouchableOpacity>
  );
}
