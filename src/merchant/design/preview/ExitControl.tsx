import { useRef } from 'react';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { exitPreviewMode } from '@/services/shop/exitPreviewMode';
import { PreviewControl } from './PreviewControl';

/** The way out of a shop without a side menu, which has it elsewhere. */
export function ExitControl() {
  const sheet = useRef<BottomSheetRef>(null);
  return <PreviewControl sheet={sheet} onExit={() => exitPreviewMode('clear')} />;
}
