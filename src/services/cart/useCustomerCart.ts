import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useAppStore } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { cartQueryService } from './cartQueryService';
import { cartToken } from './cartToken';
import { joinCustomerCart } from './joinCustomerCart';
import { useCartData } from './useCartData';

/** Keeps the cart of this device and the one that the server holds for a customer the same. */
export function useCustomerCart() {
  const user_id = useAppStore((state) => cleanShopifyPrefix(state.customer.id));
  const shopify_domain = useShopPreviewStore(shopifyDomainSelector) ?? '';
  const hasGuestLines = useCartStore((state) => state.anonymousCartLines.length > 0);
  const { cartId, cartLines, isCartLoading } = useCartData();
  const { data, isFetching, isSuccess } = useQuery({
    ...cartQueryService.getCartAdmin({ user_id, shopify_domain }),
    enabled: user_id !== '' && shopify_domain !== '',
    staleTime: 1000,
  });

  const serverToken = cartToken(data?.data.data?.cart_id);
  const isReady = isSuccess && !isFetching && !isCartLoading;
  const hasLines = hasGuestLines || cartLines.length > 0;
  const heard = useRef<typeof data>(undefined);

  // A try that fails is repeated with the next change of the cart or the next connection.
  useEffect(() => {
    if (!isReady) return;
    // An answer counts once: after a purchase there is no cart here, and the bought one must not return.
    const isNews = heard.current !== data;
    heard.current = data;
    if (serverToken && serverToken === cartToken(cartId))
      useCartStore.getState().setCartStore({ customerCartId: cartId });
    else if (hasLines || (isNews && serverToken))
      joinCustomerCart({ user_id, shopify_domain }).catch(() => {});
  }, [cartId, data, hasLines, isReady, serverToken, shopify_domain, user_id]);
}
