import { useMemo } from 'react';
import type { MergedDiscountCode } from './types';
import { useCartData } from './useCartData';

/** The discounts that a cart has as shoppers see them: codes that count, and what applies by itself. */
export function useCartCodes(cartId?: string): MergedDiscountCode[] {
  const { discountAllocations, discountCodes } = useCartData(cartId);
  return useMemo(() => {
    const titles = discountAllocations.flatMap(({ title }) => title || []);
    return [
      ...discountCodes.filter(({ applicable }) => applicable),
      ...[...new Set(titles)].map((code) => ({
        code,
        applicable: true,
        type: 'discountAllocations' as const,
      })),
    ];
  }, [discountAllocations, discountCodes]);
}
