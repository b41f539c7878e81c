import { useIsFocused } from '@react-navigation/native';
import { useBlockData } from '@/components/core/engine/blockData';
import {
  sensorBlockSelector,
  useSensorVisibleBlockStore,
} from '@/components/core/engine/visibleBlocks';

function useIsInView(atFirst: boolean) {
  const { parentBlockType: type, parentBlockId: id } = useBlockData();
  try {
    const [isInView] = useSensorVisibleBlockStore((visible) =>
      sensorBlockSelector(visible, { type, id }),
    );
    return isInView ?? atFirst;
  } catch {
    return true; // some screens report nothing
  }
}

/**
 * Whether a shopper may see the block; what moves by itself rests otherwise.
 * `atFirst` counts until the screen has told which blocks are in view.
 */
export function useIsOnScreen(atFirst = true) {
  const isFocused = useIsFocused();
  return useIsInView(atFirst) && isFocused;
}
