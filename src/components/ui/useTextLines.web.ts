import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { TextInstance, TextProps } from 'react-native';
import type { useTextLines as phone } from './useTextLines';

/** Browsers have no event for laid-out lines: they are read from the places of the letters. */
export const useTextLines: typeof phone = (onLines) => {
  const text = useRef<TextInstance>(null);
  const told = useRef('');
  const measured = useRef('');
  const read = useEffectEvent((node: HTMLElement, isNewFont = false) => {
    // the place of each letter takes long to find, and most drawings move none
    const look = `${node.offsetWidth} ${node.offsetHeight} ${node.textContent}`;
    if (look === measured.current && !isNewFont) return;
    measured.current = look;
    const lines = linesOf(node);
    const all = lines.join('\n');
    if (all === told.current) return;
    told.current = all;
    onLines(lines);
  });

  // a new text may have the size of the one before
  useLayoutEffect(() => read(text.current as unknown as HTMLElement));
  useLayoutEffect(() => {
    const node = text.current as unknown as HTMLElement;
    const observer = new ResizeObserver(() => read(node));
    observer.observe(node);
    if (document.fonts.status === 'loading')
      void document.fonts.ready.then(() => node.isConnected && read(node, true));
    return () => observer.disconnect();
  }, []);
  return { ref: text } as TextProps;
};

/** A new line begins where a letter stands lower than the line before it. */
function linesOf(node: HTMLElement) {
  const lines: string[] = [];
  const range = document.createRange();
  const texts = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
  let bottom = -Infinity;
  while (texts.nextNode()) {
    const piece = texts.currentNode;
    const letters = piece.nodeValue ?? '';
    for (let index = 0; index < letters.length; index += 1) {
      range.setStart(piece, index);
      range.setEnd(piece, index + 1);
      const [place] = range.getClientRects();
      if (place?.width && place.top >= bottom - 2) {
        lines.push('');
        bottom = place.bottom;
      }
      const last = lines.length - 1;
      if (last >= 0) lines[last] += letters.charAt(index);
    }
  }
  return lines;
}
