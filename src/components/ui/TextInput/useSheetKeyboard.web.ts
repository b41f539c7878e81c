import type { useSheetKeyboard as phone } from './useSheetKeyboard';

const nothing = { follow: () => undefined, release: () => undefined };

/** Browsers keep the focused field in view by themselves. */
export const useSheetKeyboard: typeof phone = () => nothing;
