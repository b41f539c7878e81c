import type { DesignScreen } from '@/stores/appDesign';

/** The element that gave a block of a design screen its name. */
export const findElement = (screen: DesignScreen | undefined, type: string) =>
  Array.isArray(screen?.blocks)
    ? screen.blocks.find((block) => block.type === type)?.elements?.[type]
    : undefined;
