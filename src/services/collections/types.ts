import type { Metafields, ProductPicture } from '@/services/products/types';

export interface Collection {
  id: string;
  title: string;
  handle: string;
  image?: ProductPicture | null;
  description?: string;
  metafields?: Metafields;
}

export interface CollectionQueryParams {
  /** Collections a page; 20 by default. */
  limit?: number;
  query?: string;
  reverse?: boolean;
  sortKey?: string;
  /** Set by the paging. */
  endCursor?: string;
}

/** What Quenlo's own API tells of a collection. */
export interface CollectionDetail {
  /** The bare id. */
  id: number;
  title: string;
  handle: string;
  image?: ProductPicture | null;
  /** How the merchant sorts the collection. */
  sortOrder?:
    | 'BEST_SELLING'
    | 'ALPHA_ASC'
    | 'ALPHA_DESC'
    | 'CREATED'
    | 'CREATED_DESC'
    | 'MANUAL'
    | 'PRICE_ASC'
    | 'PRICE_DESC';
}
