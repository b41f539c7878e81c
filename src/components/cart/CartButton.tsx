import { cartIcon } from '@/components/assets/icons';
import { Icon, type IconProps } from '@/components/ui/Icon';
import { TouchableOpacity, type TouchableOpacityProps } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/navigation/routing/navigate';
import { useBranding } from '@/theme/theme';

export interface CartButtonProps extends TouchableOpacityProps {
  color?: string;
  size?: number;
  customIconProps?: IconProps;
}

/** Opens the cart. */
export function CartButton({ color, size = 24, customIconProps, ...props }: CartButtonProps) {
  const { t } = useTranslation();
  const url = useBranding().branding.elements?.cart?.settings?.icon_url;
  return (
    <TouchableOpacity
      testID="cart-button"
      accessibilityLabel={t('cart_checkout:pagename')}
      hitSlop={10}
      onPress={() => navigate('CartNavigator', { screen: 'CartScreen' })}
      {...props}
    >
      <Icon url={url} xml={cartIcon} size={size} color={color} {...customIconProps} />
    </TouchableOpacity>
  );
}
