import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

/** The content of a sheet: it gives the sheet its height, and scrolls when it is taller than that. */
export const SheetScrollView = (props: ComponentProps<typeof BottomSheetScrollView>) => (
  <BottomSheetScrollView keyboardShouldPersistTaps="handled" {...props} />
);
