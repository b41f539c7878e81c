import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Milliseconds in which a second tap does nothing: whoever gets to see something new here must first read it. */
const REST = 500;

/** Whether a screen has only just come to the front. What makes it `rest` again is something new on it. */
export function useRest() {
  const isFocused = useIsFocused();
  const [isResting, setResting] = useState(true);
  if (!isFocused && !isResting) setResting(true);
  useEffect(() => {
    if (!isFocused || !isResting) return undefined;
    const timer = setTimeout(() => setResting(false), REST);
    return () => clearTimeout(timer);
  }, [isFocused, isResting]);
  return { isResting, rest: () => setResting(true) };
}
