import { useEffect, useEffectEvent } from 'react';

/**
 * Calls back once every `period` milliseconds: never without one, nor while `enabled` is false. A
 * new value of `restart` begins the period anew.
 */
export function useInterval(
  callback: () => void,
  period: number | null | undefined,
  enabled = true,
  restart?: unknown,
) {
  const call = useEffectEvent(callback);
  useEffect(() => {
    if (!period || !enabled) return undefined;
    const timer = setInterval(() => call(), period);
    return () => clearInterval(timer);
  }, [period, enabled, restart]);
}
