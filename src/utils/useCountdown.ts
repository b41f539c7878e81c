import dayjs, { type ConfigType } from 'dayjs';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useIsReadOut } from '@/platform/readOut';

interface CountdownOptions {
  /** Milliseconds from now on. Given at all, it counts in place of the date. */
  leftTime?: number;
  targetDate?: ConfigType;
  /** Milliseconds between two looks at the clock. A change looks at once. */
  interval?: number;
  /** Called once, by the first look that finds nothing left. */
  onEnd?: () => void;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const parseMs = (left: number) => ({
  days: Math.floor(left / DAY),
  hours: Math.floor(left / HOUR) % 24,
  minutes: Math.floor(left / MINUTE) % 60,
  seconds: Math.floor(left / SECOND) % 60,
  milliseconds: Math.floor(left) % SECOND,
});

const fromNow = (time?: number) => (time && time > 0 ? Date.now() + time : undefined);
const momentOf = (date: ConfigType) => {
  const moment = date ? dayjs(date).valueOf() : NaN;
  return Number.isNaN(moment) ? undefined : moment;
};

/** The time left until a moment: in milliseconds, and in days, hours, minutes and seconds. */
export function useCountdown(options: CountdownOptions) {
  const { leftTime, targetDate, onEnd } = options;
  const isByTime = 'leftTime' in options;
  const ownTarget = useMemo(() => fromNow(leftTime), [leftTime]);
  const target = isByTime ? ownTarget : momentOf(targetDate);

  const [now, setNow] = useState(Date.now);
  const left = target === undefined ? 0 : Math.max(0, target - now);
  // who listens is left in peace until the last minute, which is counted to its end
  const isCalm = useIsReadOut() && left > MINUTE;
  const interval = isCalm ? MINUTE : (options.interval ?? SECOND);
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (target === undefined) return undefined;
    const look = () => setNow(Date.now());
    const first = setTimeout(look); // the last look may be long ago
    const timer = setInterval(() => {
      look();
      if (Date.now() < target) return;
      clearInterval(timer);
      end();
    }, interval);
    return () => {
      clearTimeout(first);
      clearInterval(timer);
    };
  }, [target, interval]);

  return [left, useMemo(() => parseMs(left), [left])] as const;
}
