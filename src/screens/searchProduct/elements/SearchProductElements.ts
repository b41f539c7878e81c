import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';

const SearchProductElement = {
  ProductSuggestions: 'product_suggestions',
  RecentSearch: 'recent_search',
  SearchSuggestions: 'search_suggestions',
} as const;

export const SearchProductElements: RendererTable = {
  [SearchProductElement.ProductSuggestions]: lazyElement(() => import('./ProductSuggestions')),
  [SearchProductElement.RecentSearch]: lazyElement(() => import('./RecentSearch')),
  [SearchProductElement.SearchSuggestions]: lazyElement(() => import('./SearchSuggestions')),
};
