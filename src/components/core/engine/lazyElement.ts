import { lazyComponent } from '@/utils/lazyComponent';
import type { Renderer } from './registry';

/** A renderer whose code is fetched when a design first needs it. */
export const lazyElement: (fetchCode: () => Promise<{ default: Renderer }>) => Renderer =
  lazyComponent;
