import { useIsFocused } from '@react-navigation/native';
import { useBlockData } from '@/components/core/engine/blockData';
import {
  sensorBlockSelector,
  useSensorVisibleBlockStore,
} from '@/components/core/engine/visibleBlocks';

/** Some screens report nothing: there a block counts as being in view. */
function useIsInView() {
  const { parentBlockType: type, parentBlockId: id } = useBlockData();
  try {
    const [isInView] = useSensorVisibleBlockStore((visible) =>
      sensorBlockSelector(visible, { type, id }),
    );
    return isInView !== false;
  } catch {
    return true;
  }
}

/** Whether a shopper may see the block; what moves by itself rests otherwise. */
export function useIsOnScreen() {
  const isFocused = useIsFocused();
  return useIsInView() && isFocused;
}
