import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';

export const GiftElementsList: RendererTable = {
  gift: lazyElement(() => import('./GiftBlock')),
};
