import { useEffect, useEffectEvent, useState } from 'react';
import type { DesignBlock } from '@/stores/appDesign';
import { findRenderer } from './registry';

/** Code that takes longer than this holds nothing up: its element appears when it is there. */
const PATIENCE = 3000;
const PRELOAD_AFTER = 400;

const typesOf = (blocks: DesignBlock[]) => [
  ...new Set(blocks.flatMap(({ elements }) => Object.keys(elements ?? {}))),
];

/** Fetches the code of blocks that come later, piece by piece, once those in view are there. */
export function usePreloadedBlocks(blocks: DesignBlock[], isReady: boolean) {
  useEffect(() => {
    if (!isReady) return undefined;
    let isLeft = false;
    const preload = async () => {
      for (const type of typesOf(blocks)) {
        await findRenderer(type)
          ?.load?.()
          .catch(() => {}); // it is asked for again when its block comes
        if (isLeft) return;
      }
    };
    const timer = setTimeout(preload, PRELOAD_AFTER);
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, [blocks, isReady]);
}

/**
 * The first of the blocks, up to one whose code is still being fetched. What stands below it waits,
 * so that nothing on screen is pushed down; what stands above it never does.
 */
export function useLoadedBlocks(blocks: DesignBlock[]): DesignBlock[] {
  const [settled, setSettled] = useState<readonly string[]>([]);
  const unloaded = typesOf(blocks).filter((type) => findRenderer(type)?.isLoaded?.() === false);
  const isMissing = (type: string) => unloaded.includes(type) && !settled.includes(type);

  // Code may arrive between the drawing and the effect: what was drawn without it is to be drawn again.
  const unloadedWhenDrawn = useEffectEvent(() => unloaded);
  useEffect(() => {
    const settle = (types: string[]) => setSettled((known) => [...new Set([...known, ...types])]);
    const missing = unloadedWhenDrawn();
    for (const type of missing) {
      const isSettled = () => settle([type]);
      findRenderer(type)?.load?.().then(isSettled, isSettled);
    }
    const timer = missing.length > 0 ? setTimeout(settle, PATIENCE, missing) : undefined;
    return () => clearTimeout(timer);
  }, [blocks]);

  const waiting = blocks.findIndex((block) => typesOf([block]).some(isMissing));
  return waiting < 0 ? blocks : blocks.slice(0, waiting);
}
