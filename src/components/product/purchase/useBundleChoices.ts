import { useEffect, useRef } from 'react';
import { findIntegration } from '@/services/integrations/findIntegration';
import { useProductDetailStoreApi } from '../productDetail/productDetailStore';

/** Milliseconds that a press waits for the hidden page of a bundle app to load. */
const PATIENCE = 10_000;

/**
 * Waits until a bundle app has told what people choose in the product, while they stay. Tells whether that is
 * known, or may be taken to be nothing.
 */
export function useBundleChoices() {
  const store = useProductDetailStoreApi();
  const giveUp = useRef<() => void>(undefined);
  useEffect(() => () => giveUp.current?.(), []);

  return async () => {
    const url = store.getState().productDetail?.onlineStoreUrl;
    if (!url || !(await findIntegration('product_bundles'))?.status) return true;
    const isKnown = () => ['searched', 'read'].includes(store.getState().bundlePage ?? '');
    if (isKnown()) return true;
    store.setState({ bundlePage: 'awaited' });
    await new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, PATIENCE);
      const stop = store.subscribe(({ bundlePage }) => bundlePage !== 'awaited' && resolve());
      giveUp.current = () => {
        clearTimeout(timer);
        stop();
        resolve();
      };
    });
    giveUp.current?.();
    return isKnown();
  };
}
