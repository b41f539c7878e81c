import { queryOptions } from '@tanstack/react-query';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import type { KelvoGiftsBody } from './kelvoFormatUpsertParams';

/** A gift as a cart line; its id is there when the line is. */
export interface KelvoGiftLine {
  id?: string;
  variant_id: string | number;
  quantity: number;
  /** The line's attributes by name. */
  properties?: Record<string, string> | null;
}

/** What the gift app wants the cart to have. */
export interface KelvoGiftResult {
  codes?: string[] | null;
  gifts_change?: { update?: KelvoGiftLine[] | null; add?: KelvoGiftLine[] | null } | null;
}

export const kelvoQueryKeys = {
  base: () => ['kelvo'] as const,
  getOrUpsertKelvoGift: (body: KelvoGiftsBody) => ['kelvo', 'getOrUpsertKelvoGift', body] as const,
};

export const kelvoQueryService = {
  getOrUpsertKelvoGift: (body: KelvoGiftsBody) =>
    queryOptions({
      queryKey: kelvoQueryKeys.getOrUpsertKelvoGift(body),
      queryFn: () =>
        integrationProxyClient.post<KelvoGiftResult | null>(
          'gift-with-purchase/v1/kelvo/gifts',
          body,
        ),
    }),
};
