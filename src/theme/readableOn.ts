import { lightOrDark } from '@/utils/lightOrDark';
import { toneOf } from './Ground';
import { colors } from './palette';

/** A text's colour, unless it would be lost on the ground that the merchant chose for it. */
export function readableOn(ground: string | undefined, text: string): string;
export function readableOn(ground: string | undefined, text?: string): string | undefined;
export function readableOn(ground: string | undefined, text?: string) {
  const tone = toneOf(ground);
  if (!tone || tone !== lightOrDark(text)) return text;
  return tone === 'light' ? colors.black : colors.white;
}
