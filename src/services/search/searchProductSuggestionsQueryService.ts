import { queryOptions } from '@tanstack/react-query';
import { readGraphQL } from '@/services/clients/answer';
import { askForProducts } from '@/services/products/askForProducts';
import type { Product } from '@/services/products/types';
import { getShopInfo, isPluginOn } from '@/stores/shopInfo';
import { predictiveSearchDocument } from './searchProductSuggestionsDocuments';

interface PredictiveSearchParams {
  searchText: string;
  /** Of the phrases and of the products each. */
  limit?: number;
}
export interface PredictiveSearchData {
  predictiveSearch?: {
    queries?: ({ text: string } | null)[];
    products?: (Product | null)[];
  } | null;
}

/** Shopify refuses to propose more at a time. */
const MOST = 10;

/** What Shopify proposes while somebody types. */
const getPredictiveSearchAPI = ({ searchText, limit }: PredictiveSearchParams) =>
  askForProducts<PredictiveSearchData>({
    query: predictiveSearchDocument,
    variables: {
      query: searchText,
      limit: Math.min(limit || 8, MOST),
      unavailableProducts: isPluginOn(getShopInfo(), 'out_of_stock_hiding') ? 'HIDE' : 'SHOW',
    },
  });

const searchProductSuggestionsQueryKeys = {
  base: () => ['searchProductSuggestions'] as const,
  getPredictiveSearch: (searchText: string) =>
    ['searchProductSuggestions', 'predictiveSearch', { searchText }] as const,
};

export const searchProductSuggestionsQueryService = {
  getPredictiveSearch: (params: PredictiveSearchParams) =>
    queryOptions({
      queryKey: searchProductSuggestionsQueryKeys.getPredictiveSearch(params.searchText),
      queryFn: () => readGraphQL(getPredictiveSearchAPI(params)),
    }),
};
