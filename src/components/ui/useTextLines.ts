import { useRef } from 'react';
import type { TextProps } from 'react-native';

/**
 * Tells the lines in which a text is laid out: spread the result onto the text. Set `numberOfLines` only
 * when they are known.
 */
export function useTextLines(onLines: (lines: string[]) => void): TextProps {
  const told = useRef<string[]>([]);
  return {
    onTextLayout: ({ nativeEvent }) => {
      const lines = nativeEvent.lines.map(({ text }) => text);
      // the same text, clipped since
      if (lines.length < told.current.length && lines[0] === told.current[0]) return;
      told.current = lines;
      onLines(lines);
    },
  };
}
