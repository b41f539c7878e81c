import { useEffect, useState } from 'react';

/** Milliseconds that the button shows that it was heard. */
const HEARD = 2000;

/** For a button that tries something again: soon it can be pressed anew, whatever hangs behind it. */
export function useTryAgain(onRetry: () => void) {
  const [isLoading, setLoading] = useState(false);
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(setLoading, HEARD, false);
    return () => clearTimeout(timer);
  }, [isLoading]);
  const onPress = () => {
    setLoading(true);
    onRetry();
  };
  return { isLoading, onPress };
}
