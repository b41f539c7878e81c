import { useState } from 'react';
import { useOnce } from './once';

/** A press, however often it is repeated, does its work once; its button is busy meanwhile. */
export function usePress(work: () => Promise<void>) {
  const [isBusy, setBusy] = useState(false);
  const press = useOnce(async () => {
    setBusy(true);
    await work().finally(() => setBusy(false));
  });
  return [press, isBusy] as const;
}
