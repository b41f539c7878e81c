import type { TNode } from '@native-html/render';
import { processColor, type ColorValue } from 'react-native';

const numberOf = (color?: ColorValue) => Number(processColor(color) ?? 0);
const isWhite = (color?: ColorValue) => (numberOf(color) & 0xf0f0f0) === 0xf0f0f0;
const isClear = (color?: ColorValue) => numberOf(color) >>> 24 === 0;

function restyle(node: TNode, change: { color?: ColorValue; lineHeight?: number }) {
  const { styles } = node;
  Object.assign(node, {
    styles: { ...styles, nativeTextFlow: { ...styles.nativeTextFlow, ...change } },
  });
}

/**
 * White words stand on a colour, on a gradient or on a picture. Only colours are drawn here: without one
 * below them such words take the page's own.
 */
export function mendColors(node: TNode, own?: ColorValue, isOnColor = false) {
  const { backgroundColor: ground } = node.styles.nativeBlockRet;
  const isCovered = isClear(ground) ? isOnColor : !isWhite(ground);
  if (!isCovered && isWhite(node.styles.nativeTextFlow.color)) restyle(node, { color: own });
  for (const child of node.children) mendColors(child, own, isCovered);
}

/** Letters of more points don't fit into the lines of the text around them. */
const LARGE = 18;

const allIn = (node: TNode): TNode[] => [node, ...node.children.flatMap(allIn)];

/** A paragraph has one height for all its lines: on phones it can't have more. */
export function mendLines(block: TNode) {
  for (const child of block.children) {
    if (child.type === 'block') {
      mendLines(child);
      continue;
    }
    const words = allIn(child);
    const size = Math.max(...words.map(({ styles }) => styles.nativeTextFlow.fontSize ?? 0));
    if (size > LARGE)
      for (const each of words) restyle(each, { lineHeight: Math.round(1.3 * size) });
  }
}
