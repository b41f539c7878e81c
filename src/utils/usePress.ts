import { useState } from 'react';
import { useOnce } from './once';

/** A press, however often it is repeated, does its work once; its button is busy meanwhile. */
export function usePress<Args extends unknown[]>(work: (...args: Args) => Promise<void>) {
  const [isBusy, setBusy] = useState(false);
  const press = useOnce(async (...args: Args) => {
    setBusy(true);
    await work(...args).finally(() => setBusy(false));
  });
  return [press, isBusy] as const;
}
