/** The content of a sheet: it gives the sheet its height, and scrolls when it is taller than that. */
export { BottomSheetScrollView as SheetScrollView } from '@gorhom/bottom-sheet';
