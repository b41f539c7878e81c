import { Element } from '@/components/core/engine/Element';
import { ImageElement } from '@/components/core/engine/ImageElement';
import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { BlockHeading } from './blockHeading/BlockHeading';

/**
 * The renderers of content blocks. Nearly every screen draws the first three; any other is listed as
 * `lazyElement(() => import('./folder/Renderer'))`, so that only the designs that use it load it.
 */
export const ContentElementsList: RendererTable = {
  [Element.Image]: ImageElement,
  [Element.Text]: TextElement,
  [Element.BlockHeading]: BlockHeading,
  [Element.ProductGrid]: lazyElement(() => import('./products/ProductGrid')),
  [Element.ProductCarousel]: lazyElement(() => import('./products/ProductCarousel')),
};
