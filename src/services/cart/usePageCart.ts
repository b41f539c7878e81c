import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { pageCookie } from '@/platform/pageCookie';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { useCartActions } from './useCartActions';
import { useCartData } from './useCartData';

/** A script that gives a page of the shop's website the app's cart. */
export const cartCookie = (cartId: string, page: string) =>
  pageCookie(page, `cart=${encodeURIComponent(cleanShopifyPrefix(cartId))}`);

/**
 * The shopper's cart for a page that may put something into it; `isReady` when there is one, or there
 * won't be. However the screen is left, the cart is read again.
 */
export function usePageCart() {
  const { cartId, refetchCart } = useCartData();
  const { createCart } = useCartActions();
  const [hasTried, setTried] = useState(false);
  useEffect(() => {
    if (!cartId) void createCart({ lines: [] }).then(() => setTried(true));
  }, [cartId, createCart]);
  useFocusEffect(useCallback(() => () => void refetchCart(), [refetchCart]));
  return { cartId, isReady: cartId !== '' || hasTried };
}
