import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { areQueriesOn } from '@/services/clients/queryClient';
import { offeredBy } from './dropHiddenVariants';
import { nextCursor, productsQueryService } from './productsQueryService';
import type { Product } from './types';

/** Whether the product has variants that are still on their way. */
export const lacksVariants = (product?: Product) =>
  nextCursor(product?.variants.pageInfo) !== undefined;

/** The product with all its variants, once they are there: a large one comes with some of them only. */
export function useWholeProduct(product?: Product) {
  const after = nextCursor(product?.variants.pageInfo) ?? '';
  const { data: others } = useQuery({
    ...productsQueryService.getMoreVariants(product?.id ?? '', after),
    enabled: after !== '' && areQueriesOn(),
  });
  return useMemo(() => {
    if (!product || !others) return product;
    const isOffered = offeredBy(product);
    const shown = others.filter(({ selectedOptions }) => isOffered(selectedOptions));
    return { ...product, variants: { nodes: [...product.variants.nodes, ...shown] } };
  }, [product, others]);
}
