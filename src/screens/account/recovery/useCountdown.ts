import { useEffect, useState } from 'react';

/** Counts down to nothing by the clock, also while the phone sleeps. `restart` begins anew. */
export function useCountdown(from: number) {
  const [start, setStart] = useState(Date.now);
  const [now, setNow] = useState(start);
  const left = Math.max(0, from - Math.floor((now - start) / 1000));
  const isRunning = left > 0;

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning, start]);

  const restart = () => {
    const time = Date.now();
    setStart(time);
    setNow(time);
  };
  return { left, restart };
}
