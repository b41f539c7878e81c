import type { DesignBlock } from '@/stores/appDesign';
import type { DesignSettings } from '@/stores/branding';

/** For designs without a page of collections. */
export const builtIn: DesignBlock = {
  id: 'collections',
  type: 'collection_page_grid',
  visibility: true,
  settings: { padding_horizontal: 16 },
  elements: { collection_grid: { settings: { column: 2, gap: 16 } } },
};

/**
 * The block's grid as a page of its own, which shows every collection of its choice. The heading goes:
 * what it says stands in the header.
 */
export function withCollections(block: DesignBlock, choice: DesignSettings = {}): DesignBlock {
  const { block_heading: _heading, ...elements } = block.elements ?? {};
  const { collection_grid: grid } = elements;
  return {
    ...block,
    type: builtIn.type,
    visibility: true,
    elements: {
      ...elements,
      collection_grid: {
        ...grid,
        settings: { ...grid?.settings, display_number_items: 'all', ...choice },
      },
    },
  };
}
