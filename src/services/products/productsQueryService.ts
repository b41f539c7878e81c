import { infiniteQueryOptions, keepPreviousData, queryOptions } from '@tanstack/react-query';
import { readGraphQL } from '@/services/clients/answer';
import * as api from './productApi';
import type { PageInfo, ProductQueryParams, ProductVariant } from './types';

export const productsQueryKeys = {
  base: () => ['products'] as const,
  getProducts: (params: ProductQueryParams) => ['products', { ...params }] as const,
  getProductByIds: (params: { ids: string[] }) => ['products', 'ids', { ...params }] as const,
  getProductRecommend: (productId: string) => ['products', 'productRecommend', productId] as const,
  getProductDetail: (idOrHandle: string) => ['products', 'productDetail', idOrHandle] as const,
  getMoreVariants: (id: string, after: string) => ['products', 'variants', id, after] as const,
  searchProductBarcode: (code: string) => ['products', 'searchProductBarcode', code] as const,
};

/** Shopify gives 250 at a time, but runs out of time over that many products with all their variants and pictures. */
export const MOST_PRODUCTS = 50;

/** Where a list goes on; nothing after its last page. */
export const nextCursor = (page?: PageInfo | null) =>
  (page?.hasNextPage && page.endCursor) || undefined;

export const productsQueryService = {
  /** Pages of products. While another sort, filter or text loads, the earlier products stay. */
  getProducts: (params: ProductQueryParams) =>
    infiniteQueryOptions({
      queryKey: productsQueryKeys.getProducts(params),
      queryFn: ({ pageParam }) => readGraphQL(api.getProducts({ ...params, endCursor: pageParam })),
      initialPageParam: '',
      getNextPageParam: ({ data: { data } }) =>
        nextCursor((data.products ?? data.collection?.products ?? data.search)?.pageInfo),
      placeholderData: keepPreviousData,
    }),
  getProductByIds: (params: { ids: string[] }) =>
    queryOptions({
      queryKey: productsQueryKeys.getProductByIds(params),
      queryFn: async () => {
        const parts = Array.from(
          { length: Math.ceil(params.ids.length / MOST_PRODUCTS) || 1 },
          (_, at) => params.ids.slice(at * MOST_PRODUCTS, (at + 1) * MOST_PRODUCTS),
        );
        const answers = await Promise.all(
          parts.map((ids) => readGraphQL(api.getProductByIds({ ids }))),
        );
        const nodes = answers.flatMap(({ data }) => data.data.nodes);
        return { ...answers[0]!, data: { data: { nodes } } };
      },
    }),
  getProductRecommend: (productId: string) =>
    queryOptions({
      queryKey: productsQueryKeys.getProductRecommend(productId),
      queryFn: () => readGraphQL(api.getProductRecommend(productId)),
    }),
  getProductDetail: (idOrHandle: string) =>
    queryOptions({
      queryKey: productsQueryKeys.getProductDetail(idOrHandle),
      queryFn: () => readGraphQL(api.getProductDetail(idOrHandle)),
    }),
  /** All variants of a product that follow those it came with. */
  getMoreVariants: (id: string, after: string) =>
    queryOptions({
      queryKey: productsQueryKeys.getMoreVariants(id, after),
      queryFn: async () => {
        const variants: ProductVariant[] = [];
        for (let next: string | undefined = after; next;) {
          const { data } = await readGraphQL(api.getMoreVariants({ id, after: next }));
          const page = data.data.product?.variants;
          variants.push(...(page?.nodes ?? []));
          next = nextCursor(page?.pageInfo);
        }
        return variants;
      },
      retry: true, // who has chosen one of them waits for it
    }),
  searchProductBarcode: (code: string) =>
    queryOptions({
      queryKey: productsQueryKeys.searchProductBarcode(code),
      queryFn: () => readGraphQL(api.searchProductBarcode(code)),
    }),
};
