import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { translator } from '@/i18n/translator';
import { storeReview } from '@/platform/storeReview';
import { completeCart } from '@/services/cart/completeCart';
import { readCart } from '@/services/cart/cartQueryService';
import { renewBuyer } from '@/services/cart/renewBuyer';
import type { CartLine } from '@/services/cart/types';
import { wasBought } from '@/services/cart/wasBought';
import { queryClient } from '@/services/clients/queryClient';
import { refreshLoyaltyAllApi } from '@/services/loyalty/useLoyalty';
import { offerSurvey } from '@/services/notifications/offerSurvey';
import { orderQueryKeys } from '@/services/orders/orderQueryKeys';
import { useCartStore } from '@/stores/cart';
import { getShopInfo, isPluginOn } from '@/stores/shopInfo';
import { toast } from '@/stores/toast';
import { eventManager } from '@/tracking/eventManager';
import { useQNTrackingEvent } from '@/tracking/useQNTrackingEvent';

interface Purchase {
  cartId: string;
  lines: CartLine[];
  total: number;
}

/** Milliseconds without another sign: the page may show a purchase several times. */
const QUIET = 800;
/** Milliseconds that Shopify needs to list a new order. */
const UNTIL_LISTED = 2000;

/** Milliseconds until the loyalty app has heard of the order and counted its points. */
const UNTIL_COUNTED = 5000;

const refreshOrders = () =>
  void queryClient.invalidateQueries({
    queryKey: orderQueryKeys.orderLists(),
    refetchType: 'all', // a list that nobody looks at would not be read again when it opens
  });

/** The carts whose purchase has been counted. */
const counted = new Set<string>();

/**
 * Follows one checkout by what its page shows, and asks Shopify when the shopper leaves before it was paid there: the
 * page after the payment may not have loaded. A purchase counts once, however often it is reported, and its
 * steps run to their end, whether or not the shopper stays.
 */
export function usePurchase({
  cartId,
  lines,
  total,
  isOwnCart,
}: Purchase & { isOwnCart: boolean }) {
  const { QNTrackDataCustomerSessionID, handleTrackingFirstPurchase } = useQNTrackingEvent();
  const [isCompleted, setCompleted] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const progress = useRef<'open' | 'paid' | 'reported'>('open');

  // Shopify forgets a cart that was bought: what counts is how it was before.
  const cart = useRef<Purchase>({ cartId, lines, total });
  useEffect(() => {
    if (lines.length > 0) cart.current = { cartId, lines, total };
  }, [cartId, lines, total]);

  const finish = (purchase: Purchase) => {
    progress.current = 'reported';
    setCompleted(true);
    if (counted.has(purchase.cartId)) return;
    if (purchase.cartId) counted.add(purchase.cartId);
    completeCart(purchase.cartId, isOwnCart);
    setTimeout(refreshOrders, UNTIL_LISTED);
    setTimeout(refreshLoyaltyAllApi, UNTIL_COUNTED);

    const { session_id, shop } = getShopInfo() ?? {};
    if (isPluginOn(getShopInfo(), 'app_review_popup')) void storeReview.request();
    offerSurvey();
    const [checkout_id = ''] = purchase.cartId.split('?');
    eventManager.trackCheckoutSuccess({ checkout_id, item: purchase.lines });
    const currency = purchase.lines[0]?.cost.totalAmount.currencyCode ?? shop?.currency;
    void QNTrackDataCustomerSessionID(purchase.total, session_id, currency);
    void handleTrackingFirstPurchase();
  };

  const notePaid = () => {
    if (progress.current === 'reported') return;
    progress.current = 'paid';
    clearTimeout(timer.current);
    const purchase = cart.current;
    timer.current = setTimeout(() => finish(purchase), QUIET);
  };

  /** A cart that Shopify did not know any more when its checkout opened has not been bought there. */
  const wasKnown = useRef<Promise<boolean>>(undefined);
  const leave = useEffectEvent(async () => {
    if (!cartId || progress.current !== 'open') return;
    const purchase = cart.current;
    if ((await wasKnown.current) && (await wasBought(cartId))) {
      const message = translator.t('cart_checkout:toast_paid');
      if (!counted.has(cartId)) toast.show({ message, variant: 'success', duration: 6000 });
      finish(purchase);
    } else if (isOwnCart && useCartStore.getState().cartId === cartId) void renewBuyer(cartId);
  });
  useEffect(() => {
    if (cartId)
      wasKnown.current = readCart(cartId).then(Boolean, () => cart.current.lines.length > 0);
    return () => void leave();
  }, [cartId]);

  return { notePaid, isCompleted };
}
