import { createContext, use, type ReactNode } from 'react';
import type { Branding } from '@/stores/branding';
import { useThemeOf } from './theme';

const Context = createContext<Branding | undefined>(undefined);

/** Gives a part of the app a branding of its own; its components read it with `useKitTheme`. */
export function BrandingProvider({
  branding,
  children,
}: {
  branding?: Branding;
  children: ReactNode;
}) {
  return <Context value={branding}>{children}</Context>;
}

/** As `useTheme`, from the nearest `BrandingProvider`. */
export const useKitTheme = () => useThemeOf(use(Context));
