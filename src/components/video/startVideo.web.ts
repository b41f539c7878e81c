import type { RefObject } from 'react';
import type { startVideo as phone } from './startVideo';

/**
 * A browser refuses a start that a pause follows at once, and sound before the first tap. The package
 * leaves that answer unheard, and the page would report it as a fault.
 */
export const startVideo: typeof phone = (_player, view) => {
  const { nativeRef } = (view ?? {}) as { nativeRef?: RefObject<HTMLVideoElement | null> };
  nativeRef?.current?.play().catch(() => undefined);
};
