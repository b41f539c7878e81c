import type { ReactNode } from 'react';
import { useMerchantInFront } from '@/routing/side';
import { OwnLook } from '@/theme/OwnLook';

/** Sheets, modals and messages look like the side that they lie over. */
export const LookInFront = ({ children }: { children: ReactNode }) => (
  <OwnLook value={useMerchantInFront()}>{children}</OwnLook>
);
