import NiceModal from '@ebay/nice-modal-react';
import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { wishlistIcon, wishlistOutlineIcon } from '@/components/assets/icons';
import { ConfirmModal } from '@/components/confirm/ConfirmModal';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { navigationRef } from '@/routing/navigationRef';
import { useWishlistToggle } from '@/services/wishlist/useWishlistToggle';
import type { WishlistProduct } from '@/stores/wishlist';
import { shadowStyles } from '@/theme/shadowStyles';
import { useTheme } from '@/theme/theme';
import { useLingering } from '@/utils/useLingering';

interface WishlistButtonProps {
  product: WishlistProduct;
  /** Edge of the square that the heart stands in; 32 by default. */
  width?: number;
  backgroundColor?: string;
  /** For themes without a button colour. */
  color?: string;
  /** Hears of each change before it is made. */
  onChange?: (isAdded: boolean) => void;
}

const isOnWishlistScreen = () =>
  navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'WishlistScreen';

/** The heart that puts a product on the wishlist and takes it off again. */
export const WishlistButton = memo(function WishlistButton({
  product,
  width,
  backgroundColor,
  color,
  onChange,
}: WishlistButtonProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const { isActive, toggle } = useWishlistToggle(product, onChange);
  const side = width || 32;
  const tint = theme.button_background_color || color;

  const press = () => {
    // There the product would be gone from under the finger.
    if (!isActive || !isOnWishlistScreen()) toggle();
    else
      void NiceModal.show(ConfirmModal, {
        title: t('wishlist:wishlist_remove_confirm'),
        onConfirm: toggle,
      });
  };

  return (
    <TouchableOpacity
      testID="wishlist-button"
      accessibilityRole="switch"
      aria-checked={isActive}
      aria-label={[t('wishlist:wishlist'), product.title].filter(Boolean).join(', ')}
      hitSlop={Math.max(0, (44 - side) / 2)}
      onPress={press}
      style={[
        shadowStyles.boxShadow,
        styles.button,
        {
          width: side,
          borderRadius: width ? width / 2 : 50,
          backgroundColor: backgroundColor || theme.button_text_color,
        },
      ]}
    >
      <Icon xml={wishlistOutlineIcon} color={tint} />
      {useLingering(isActive, BEAT) ? <FilledHeart isShown={isActive} color={tint} /> : null}
    </TouchableOpacity>
  );
});

/** Milliseconds that the heart takes to come or to go. */
const BEAT = 300;

/** Grows past its size and settles; shrinks away. */
function FilledHeart({ isShown, color }: { isShown: boolean; color?: string }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(isShown ? 1 : 0, { duration: BEAT }));
  }, [isShown, progress]);
  const scale = useAnimatedStyle(() => {
    const part = progress.get();
    return { transform: [{ scale: isShown ? interpolate(part, [0, 0.8, 1], [0, 1.5, 1]) : part }] };
  });
  return (
    <Animated.View style={[styles.filled, scale]}>
      <Icon xml={wishlistIcon} color={color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { aspectRatio: 1, padding: 4, alignItems: 'center', justifyContent: 'center' },
  filled: { position: 'absolute' },
});
