import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { kelvoFormatUpsertParams } from '@/services/integrations/kelvo/kelvoFormatUpsertParams';
import {
  kelvoQueryService,
  type KelvoGiftLine,
  type KelvoGiftResult,
} from '@/services/integrations/kelvo/kelvoQueryService';
import { useAppStore } from '@/stores/appStore';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { addToCart } from './addToCart';
import { askOnce } from './askOnce';
import { getCartData } from './cartCache';
import { updateLines } from './cartChanges';
import { applyDiscountCode } from './discountCodes';
import type { Cart } from './types';
import { useCartData } from './useCartData';

const asNewLine = ({ variant_id, quantity, properties }: KelvoGiftLine) => ({
  merchandiseId: addShopifyPrefix(variant_id, { type: 'variant' }),
  quantity,
  attributes: Object.entries(properties ?? {}).map(([key, value]) => ({ key, value })),
});

const asLine = (gift: KelvoGiftLine) => ({ ...asNewLine(gift), id: gift.id ?? '' });

/** Whether the cart has a gift as the app wants it, so that it can also be bought. */
const holds = ({ lines }: Cart, gift: KelvoGiftLine) => {
  const { merchandiseId } = asNewLine(gift);
  const pieces = lines.nodes.filter(
    ({ merchandise }) => merchandise.id === merchandiseId && merchandise.availableForSale,
  );
  return pieces.some(({ quantity }) => quantity > 0) === gift.quantity > 0;
};

/** Gives a cart the codes and the gifts that the gift app has found for it. */
async function applyGifts(cartId: string, { codes, gifts_change }: KelvoGiftResult) {
  const cart = getCartData(cartId);
  const present = [...(cart?.discountCodes ?? []), ...(cart?.discountAllocations ?? [])];
  const missing = (codes ?? []).filter((code) => !present.some((each) => each.code === code));
  if (missing.length > 0) {
    const payload = { inputDiscountCodes: missing };
    await applyDiscountCode(cartId, {
      action: 'apply_multiple',
      payload,
      options: { isSilent: true },
    });
  }

  const { add, update } = gifts_change ?? {};
  if (update?.length)
    await askOnce(
      `change gifts ${cartId} ${JSON.stringify(update)}`,
      () => updateLines(cartId, update.map(asLine)),
      (now) => update.every((gift) => holds(now, gift)),
    );
  if (add?.length)
    await askOnce(
      `add gifts ${cartId} ${JSON.stringify(add)}`,
      () => addToCart(add.map(asNewLine)),
      (now) => add.every((gift) => holds(now, gift)),
    );
}

/** Asks the shop's gift app about every new state of the shopper's cart. */
export function useCartGifts() {
  const customer = useAppStore((state) => state.customer);
  const shopifyDomain = useShopPreviewStore(shopifyDomainSelector);
  const { cartId, cartLines, isCartLoading } = useCartData();
  const body = useMemo(
    () => kelvoFormatUpsertParams({ shopifyDomain, cartLines, customer }),
    [shopifyDomain, cartLines, customer],
  );
  const { data, isFetching, isPlaceholderData } = useQuery({
    ...kelvoQueryService.getOrUpsertKelvoGift(body),
    enabled: Boolean(shopifyDomain) && !isCartLoading,
    staleTime: 1000,
    placeholderData: keepPreviousData,
  });
  const wishes = isFetching || isPlaceholderData ? undefined : data?.data.data;
  const apply = useEffectEvent((all: KelvoGiftResult) => void applyGifts(cartId, all));
  useEffect(() => {
    if (wishes) apply(wishes);
  }, [wishes]);
}
