import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';

export const ProductsElements: RendererTable = {
  product_search_result: lazyElement(() => import('./ProductResult')),
};
