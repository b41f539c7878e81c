import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';

/** The screen itself draws "account_header" and "account_info". */
export const AccountElementsList: RendererTable = {
  account_actions: lazyElement(() => import('./ProfileItems')),
};
