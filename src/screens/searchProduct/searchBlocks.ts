import type { DesignBlock } from '@/stores/appDesign';

const SUGGESTIONS = 'search_suggestions';

/** What is suggested for the typed text stands right under the field, wherever the design has it. */
export function searchBlocks(designed: DesignBlock[] = []): DesignBlock[] {
  const blocks = designed.filter(({ type }) => type !== 'product_suggestions');
  const first = blocks.find(({ type }) => type === SUGGESTIONS);
  return first ? [first, ...blocks.filter((block) => block !== first)] : blocks;
}

/** Suggestions draw a line of their own. */
export const hasLineBelow = (block: DesignBlock, blocks: DesignBlock[]) =>
  block.type !== SUGGESTIONS && block !== blocks.at(-1);
