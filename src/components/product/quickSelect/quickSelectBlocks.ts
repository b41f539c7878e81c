import { hasChoice } from '@/services/products/hasChoice';
import type { Product } from '@/services/products/types';
import type { DesignBlock, DesignScreen } from '@/stores/appDesign';

/** What the sheet takes over from the design of the product's page; the footer stands below the rest. */
export function quickSelectBlocks(
  screen: DesignScreen | undefined,
  { product, hasBundle }: { product: Product; hasBundle: boolean },
) {
  const designed = Array.isArray(screen?.blocks) ? screen.blocks : [];
  const blocks = designed.flatMap((block): DesignBlock[] => {
    // Without a choice of variants the sheet would be of no use, also where the page hides it.
    if (block.type === 'product_variant_selector')
      return hasChoice(product) || hasBundle ? [{ ...block, visibility: true }] : [];
    const isWanted = block.type === 'product_footer' || block.type === 'product_quantity';
    return isWanted && block.visibility ? [block] : [];
  });
  const footer = blocks.find(({ type }) => type === 'product_footer');
  return { footer, blocks: blocks.filter((block) => block !== footer) };
}
