import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

const NONE = {};

/**
 * Counts how often a link has led to the screen that asks, as a key for what it draws. A link replaces the parameters
 * of a screen that is open already; what is chosen there, or written into them once it has loaded, only adds to them.
 */
export function useOpening() {
  const { params: now = NONE } = useRoute();
  const [{ params, opening }, set] = useState({ params: now, opening: 0 });
  if (params === now) return opening;
  const isAnew = Object.keys(params).some((name) => !Object.hasOwn(now, name));
  set({ params: now, opening: opening + Number(isAnew) });
  return opening;
}
