import type { Collection } from '@/services/collections/types';
import type { Product, StorefrontFilterValue } from '@/services/products/types';
import type { SearchFilters } from '@/stores/productFilter';

/** An order, in the words of whoever sorts: Shopify takes "reversed" for its direction, search apps a word. */
export interface SortPair {
  sortKey: string;
  sortOrder: boolean | string;
}
export interface SortOption extends SortPair {
  /** Keys of the "search_filter" texts; together they are its name. */
  display: string[];
}

/** The shop's own filters that a shopper applied: by filter, its chosen values by their ids. */
export type ShopifyFilterSelection = Record<string, Record<string, StorefrontFilterValue>>;

/** What a list of products is opened with, and what is chosen on it. */
export interface ProductsScreenParams {
  /** The list is a search for these words. */
  searchText: string;
  /** A collection's global id, bare id or handle. */
  collectionId: string | number;
  collectionIdType: 'handle' | 'id';
  /** That collection, when whoever opens the list holds it: its title and picture show at once. */
  collection: Partial<Pick<Collection, 'id' | 'handle' | 'title' | 'image'>>;
  title: string;
  /** The campaign that chose what is listed. */
  campaignId: number;
  /** Exactly these products, by their bare ids. */
  productIds: (string | number)[];
  /** A product that opens above the list. */
  productId: string;
  sortKey: SortPair['sortKey'];
  sortOrder: SortPair['sortOrder'];
  shopifyFilters: ShopifyFilterSelection;
  /** Nothing can be searched, sorted or filtered. */
  onlyTitle: boolean;
  /** The list waits for the choice of a collection to come to rest. */
  loadProducts: boolean;
  /** How many products a search app found. */
  totalProducts: number;
}

export interface ProductSearchParams {
  q: string;
  /** The search app's code. */
  app_code: string;
  perPage: number;
  sortBy?: string;
  sortOrder?: SortPair['sortOrder'];
  filters: SearchFilters;
  /** The bare id; empty when no collection is listed. */
  collectionId: string;
  availableForSale?: boolean;
  collectionTitle?: string;
  collectionHandle?: string;
  /** Set by the paging. */
  next?: number | string;
}

export interface SearchFacetBucket {
  value: string;
  label?: string;
  displayname?: string;
  count?: number;
  /** The ends of a price range stand in its first bucket. */
  min?: number;
  max?: number;
}
/** What a search app can narrow a list by. */
export interface SearchFacet {
  optionId: string;
  title: string;
  displayType?: string;
  /** "multiple" lets several values be chosen. */
  selectType?: string;
  buckets?: SearchFacetBucket[];
}

export interface ProductSearchPage {
  products?: (Product | null)[];
  hasNext?: boolean;
  /** What to ask for next; only the search app knows what it means. */
  next?: number | string;
  totalProducts?: number;
  facets?: SearchFacet[];
}

export interface SearchSuggestParams {
  /** The text as it was typed. */
  q: string;
  app_code: string;
}
export interface SearchSuggestAnswer {
  suggestions?: string[];
  products?: (Product | null)[];
}
