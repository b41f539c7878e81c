import { useIsFocused } from '@react-navigation/native';
import { useBlockData } from '@/components/core/engine/blockData';
import {
  sensorBlockSelector,
  useSensorVisibleBlockStore,
} from '@/components/core/engine/visibleBlocks';

/** A video is too dear to start for a block of which nobody knows yet whether it is in view. */
function useIsInView() {
  const { parentBlockType: type, parentBlockId: id } = useBlockData();
  try {
    const [isInView] = useSensorVisibleBlockStore((visible) =>
      sensorBlockSelector(visible, { type, id }),
    );
    return isInView === true;
  } catch {
    return true; // some screens report nothing
  }
}

/** Whether it is the block's turn to play. */
export function useIsPlaying() {
  const isFocused = useIsFocused();
  return useIsInView() && isFocused;
}
