import { useEffect, useState } from 'react';
import { useIsReadOut } from '@/platform/readOut';

/** Counts down to nothing by the clock, also while the phone sleeps. `restart` begins anew. */
export function useCountdown(from: number) {
  const [start, setStart] = useState(Date.now);
  const [now, setNow] = useState(start);
  const left = Math.max(0, from - Math.floor((now - start) / 1000));
  const isRunning = left > 0;
  const period = useIsReadOut() ? 10_000 : 1000; // each new number breaks into what is being read

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setNow(Date.now()), period);
    return () => clearInterval(timer);
  }, [isRunning, start, period]);

  const restart = () => {
    const time = Date.now();
    setStart(time);
    setNow(time);
  };
  return { left, restart };
}
