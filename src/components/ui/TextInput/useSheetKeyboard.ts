import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect, type RefObject } from 'react';
import {
  findNodeHandle,
  TextInput,
  type BlurEvent,
  type FocusEvent,
  type TextInputInstance,
} from 'react-native';

/** Lets the bottom sheet around a field, if there is one, move with the keyboard. */
export function useSheetKeyboard(field: RefObject<TextInputInstance | null>) {
  const sheet = useBottomSheetInternal(true);

  useEffect(() => {
    const node = findNodeHandle(field.current);
    const fields = sheet?.textInputNodesRef.current;
    if (!node || !fields) return undefined;
    fields.add(node);
    return () => void fields.delete(node);
  }, [sheet, field]);

  return {
    follow: ({ nativeEvent: { target } }: FocusEvent) =>
      sheet?.animatedKeyboardState.set((state) => ({ ...state, target })),
    release: ({ nativeEvent: { target } }: BlurEvent) => {
      if (!sheet) return;
      const next = findNodeHandle(TextInput.State.currentlyFocusedInput());
      const staysInSheet = next && sheet.textInputNodesRef.current.has(next);
      if (!staysInSheet && sheet.animatedKeyboardState.get().target === target)
        sheet.animatedKeyboardState.set((state) => ({ ...state, target: undefined }));
    },
  };
}
