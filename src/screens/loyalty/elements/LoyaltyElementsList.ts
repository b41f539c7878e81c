import { Element } from '@/components/core/engine/Element';
import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';

export const LoyaltyElementsList: RendererTable = {
  [Element.Loyalty]: lazyElement(() => import('./LoyaltyBlock')),
};
