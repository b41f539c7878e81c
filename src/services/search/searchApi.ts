import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import type {
  ProductSearchPage,
  ProductSearchParams,
  SearchSuggestAnswer,
  SearchSuggestParams,
} from './types';

/** Brackets, stars and the like travel encoded too: the proxy reads "filters[color][0]" only so. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );
const paramsSerializer = { indexes: true, encode };

/** The search apps have words of their own for two orders. */
function inWordsOf({ app_code, sortBy, sortOrder }: ProductSearchParams) {
  if (app_code === 'searchanise' && sortBy === 'sales_amount') return { sortBy, sortOrder: 'desc' };
  if (app_code === 'boost' && sortBy === 'relevance') return { sortBy: 'manual', sortOrder };
  return { sortBy, sortOrder };
}

/** A page of products from the shop's search app; fails when the app does. */
export const getProductSearchAPI = (params: ProductSearchParams) =>
  integrationProxyClient.get<ProductSearchPage>(`search/v1/${params.app_code}`, {
    params: {
      ...params,
      ...inWordsOf(params),
      availableForSale: params.availableForSale || undefined,
    },
    paramsSerializer,
  });

/** What the search app proposes while somebody types; fails when the app does. */
export const getProductSuggestionAPI = ({ app_code, ...params }: SearchSuggestParams) =>
  integrationProxyClient.get<SearchSuggestAnswer | null>(`search/v1/${app_code}/suggest`, {
    params,
    paramsSerializer,
  });
