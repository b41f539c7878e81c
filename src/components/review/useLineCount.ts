import { useState } from 'react';
import type { TextProps } from 'react-native';
import { useTextLines } from '@/components/ui/useTextLines';

/** How many lines a text takes, none until it is laid out. Spread `measure` onto the text, which has no limit till then. */
export function useLineCount(): { lines: number | undefined; measure: TextProps } {
  const [lines, setLines] = useState<number>();
  return { lines, measure: useTextLines((laidOut) => setLines(laidOut.length)) };
}
