import { queryOptions } from '@tanstack/react-query';
import { read } from '@/services/clients/answer';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import type { KelvoProductsBody } from './formatProductList';
import type { KelvoGiftsBody } from './kelvoFormatUpsertParams';

/** A gift as a cart line; its id is there when the line is. */
export interface KelvoGiftLine {
  id?: string;
  variant_id: string | number;
  quantity: number;
  /** The line's attributes by name. */
  properties?: Record<string, string> | null;
}

export interface KelvoGiftVariant {
  id?: string | number;
  title?: string;
  price?: string | number;
  original_price?: string | number;
  thumbnail?: string;
}

/** A gift that the shopper may choose. */
export interface KelvoGift {
  id?: string | number;
  title?: string;
  handle?: string;
  thumbnail?: string;
  belongs_to_offer?: string | number;
  variants?: KelvoGiftVariant[] | null;
}

/** How the merchant wants gifts to look. */
export interface KelvoGiftCustomize {
  general?: {
    show_pagination?: boolean;
    /** Whether a gift comes as its first variant, or in the one that the shopper chooses. */
    show_gift_for_customer?: 'by_variants' | 'by_products' | (string & {});
    show_product_title?: boolean;
    show_variant_title?: boolean;
    select_gift_btn?: string;
    add_to_cart_btn_title?: string;
  } | null;
  color?: {
    product_title_color?: string;
    original_price_color?: string;
    discounted_price_color?: string;
    add_to_cart_btn_color?: string;
    add_to_cart_color?: string;
  } | null;
}

export interface KelvoOffer {
  id?: string | number;
  title?: string;
  /** Whether the cart has what the offer asks for. */
  success?: boolean;
  gifts?: KelvoGift[] | null;
}
export interface KelvoOfferColors {
  offer_default_color?: string;
  offer_success_color?: string;
}

/** What the gift app offers for a cart, and what it wants the cart to have. */
export interface KelvoGiftResult {
  popup?: { data?: KelvoGift[] | null; customize?: KelvoGiftCustomize | null } | null;
  today_offers?: {
    data?: KelvoOffer[] | null;
    customize?: { widget_color?: KelvoOfferColors | null } | null;
  } | null;
  codes?: string[] | null;
  gifts_change?: { update?: KelvoGiftLine[] | null; add?: KelvoGiftLine[] | null } | null;
}

/** Which of some products bring a gift, and the badge that tells so. */
export interface KelvoCustomizeResult {
  data?: { info?: { id?: string; variants?: { id?: string }[] | null } | null }[] | null;
  icon?: string;
}

export const kelvoQueryKeys = {
  base: () => ['kelvo'] as const,
  /** Of the answers to all carts. */
  gifts: () => ['kelvo', 'getOrUpsertKelvoGift'] as const,
  getOrUpsertKelvoGift: (body: KelvoGiftsBody) => [...kelvoQueryKeys.gifts(), body] as const,
  /** Prices and titles don't matter: the same products are asked about once. */
  getKelvoCustomize: ({ products, ...body }: KelvoProductsBody) => {
    const short = products.map(({ id, variants }) => ({
      id,
      variants: variants.map((each) => each.id),
    }));
    return [
      'kelvo',
      'getKelvoCustomize',
      { ...body, products: short, productsQuantity: short },
    ] as const;
  },
};

/** Milliseconds: nobody can check out until the app has answered. */
const CHECKOUT_WAITS = 10_000;

export const kelvoQueryService = {
  getOrUpsertKelvoGift: (body: KelvoGiftsBody) =>
    queryOptions({
      queryKey: kelvoQueryKeys.getOrUpsertKelvoGift(body),
      queryFn: () =>
        read(
          integrationProxyClient.post<KelvoGiftResult | null>(
            'gift-with-purchase/v1/kelvo/gifts',
            body,
            { timeout: CHECKOUT_WAITS },
          ),
        ),
    }),
  getKelvoCustomize: (body: KelvoProductsBody) =>
    queryOptions({
      queryKey: kelvoQueryKeys.getKelvoCustomize(body),
      queryFn: () =>
        integrationProxyClient.post<KelvoCustomizeResult | null>(
          'gift-with-purchase/v1/kelvo/gifts/customize',
          body,
        ),
    }),
};
