import { createContext, use, type ReactNode } from 'react';
import { lightOrDark } from '@/utils/lightOrDark';

const Tone = createContext<ReturnType<typeof lightOrDark>>(undefined);

interface GroundProps {
  /** Without one, or with one that the page shows through, what lies below counts. */
  color?: string | null;
  children?: ReactNode;
}

/** A part of the page on a colour that the merchant chose: the theme within is one that can be read on it. */
export function Ground({ color, children }: GroundProps) {
  const around = use(Tone);
  return <Tone value={lightOrDark(color || undefined) ?? around}>{children}</Tone>;
}

export const useGroundTone = () => use(Tone);
