import { createContext, use, type ReactNode } from 'react';
import { processColor } from 'react-native';
import { lightOrDark } from '@/utils/lightOrDark';

const Tone = createContext<ReturnType<typeof lightOrDark>>(undefined);

/** A thin layer leaves what lies below it its own tone. */
export const isOpaque = (color: string) => Number(processColor(color)) >>> 24 > 127;

/** How bright a ground looks; nothing where the page shows through. */
export const toneOf = (ground?: string | null) =>
  ground && isOpaque(ground) ? lightOrDark(ground) : undefined;

interface GroundProps {
  /** Without one, or with one that the page shows through, what lies below counts. */
  color?: string | null;
  children?: ReactNode;
}

/** A part of the page on a colour that the merchant chose: the theme within is one that can be read on it. */
export function Ground({ color, children }: GroundProps) {
  const around = use(Tone);
  return <Tone value={toneOf(color) ?? around}>{children}</Tone>;
}

export const useGroundTone = () => use(Tone);
