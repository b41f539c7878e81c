import { useBottomSheetModalInternal } from '@gorhom/bottom-sheet';
import { Portal } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { useSlot } from './slot';

/**
 * Draws its children over the page, among the bottom sheets: whichever opened last lies on top.
 * As in a sheet, contexts of the screen don't reach them. Without a host they are drawn in place.
 */
export function LayerPortal({ children }: { children: ReactNode }) {
  const host = useBottomSheetModalInternal(true);
  const slot = useSlot(children);
  return host ? <Portal hostName={host.hostName}>{slot}</Portal> : children;
}
