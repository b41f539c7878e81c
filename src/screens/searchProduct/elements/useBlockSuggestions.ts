import { useMemo } from 'react';
import { useBlockData } from '@/components/core/engine/blockData';
import { useSuggestProduct } from '@/services/search/useSuggestProduct';
import { useCollapse } from './useCollapse';

/** What is suggested for the typed text. The two elements of a block share one request. */
export function useBlockSuggestions() {
  const { search_suggestions, product_suggestions } = useBlockData().parentBlockElements;
  const phrases = Number(search_suggestions?.settings?.limit) || 3;
  const cards = Number(product_suggestions?.settings?.no_of_product) || 8;
  const { suggestions, products } = useSuggestProduct(Math.max(phrases, cards));
  useCollapse(suggestions.length + products.length === 0);
  // the same lists while somebody types, so that the cards are left alone
  return useMemo(
    () => ({ suggestions: suggestions.slice(0, phrases), products: products.slice(0, cards) }),
    [suggestions, products, phrases, cards],
  );
}
