import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useScreenContext } from '@/components/core/engine/ScreenProvider';
import { useLoadedBlocks, usePreloadedBlocks } from '@/components/core/engine/useLoadedBlocks';
import { SCREEN_HEIGHT } from '@/config/constants';
import type { DesignBlock } from '@/stores/appDesign';

const STEP = 5;
/** New blocks need this long to take their space; until then the end of the list still looks near. */
const TIME_TO_GROW = 200;
/** More blocks come when less than this is left below the upper edge of the window. */
const AHEAD = 2.5 * SCREEN_HEIGHT;

/** The first five blocks at once, and five more whenever the end of the list comes near. */
export function useBlocksInSteps(blocks: DesignBlock[]) {
  const [count, setCount] = useState(STEP);
  const [scrollY] = useScreenContext((state) => state.scrollY);
  const contentHeight = useRef(0);
  const isGrowing = useRef(true);

  const showMore = useCallback(() => {
    if (isGrowing.current) return;
    isGrowing.current = true;
    setCount((shown) => shown + STEP);
  }, []);

  /** Blocks without content leave the list too short to be scrolled to its end. */
  const fill = useCallback(() => {
    const height = contentHeight.current;
    if (height > 0 && height - (scrollY?.get() ?? 0) < AHEAD) showMore();
  }, [scrollY, showMore]);

  const isComplete = count >= blocks.length;
  useEffect(() => {
    if (isComplete) return undefined;
    const timer = setTimeout(() => {
      isGrowing.current = false;
      fill();
    }, TIME_TO_GROW);
    return () => clearTimeout(timer);
  }, [count, isComplete, fill]);

  const wanted = useMemo(() => blocks.slice(0, count), [blocks, count]);
  const shown = useLoadedBlocks(wanted);
  usePreloadedBlocks(blocks, shown.length > 0);
  return {
    shown,
    onEndReached: showMore,
    onContentSizeChange: (_width: number, height: number) => {
      contentHeight.current = height;
      fill(); // a slow phone lays its blocks out later than that, and some leave when they find nothing to show
    },
  };
}
