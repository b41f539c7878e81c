import { useCallback, useEffect, useRef, useState } from 'react';
import type { Product } from '@/services/products/types';

const hasVideo = (product?: Product | null) =>
  product?.media?.nodes.some(({ mediaContentType }) => mediaContentType === 'VIDEO');

interface InView {
  viewableItems: { item: Product; index?: number }[];
}

const isSame = (one: string[], other: string[]) =>
  one.length === other.length && one.every((id, index) => id === other[index]);

/**
 * Lets the products of a list that are in view play their videos, one after the other. A product that
 * was out of view in between may play again.
 */
export function useProductVideoVisible(playVideoFirst = false) {
  /** Whose turn it is, and who follows. */
  const [viewportItems, setViewportItems] = useState<string[]>([]);
  const productVideoPlayed = useRef<string[]>([]);
  const isOn = useRef(playVideoFirst);
  useEffect(() => {
    isOn.current = playVideoFirst;
  }, [playVideoFirst]);

  // A list takes neither of the two anew once it is drawn.
  const [viewability] = useState(() => ({
    viewabilityConfig: { itemVisiblePercentThreshold: 90 },
    onViewableItemsChanged: ({ viewableItems }: InView) => {
      if (!isOn.current) return;
      const inView = viewableItems
        .filter(({ item, index }) => typeof index === 'number' && hasVideo(item))
        .map(({ item }) => item.id);
      const played = productVideoPlayed.current.filter((id) => inView.includes(id));
      productVideoPlayed.current = played;
      setViewportItems((queue) => {
        const playing = queue.find((id) => inView.includes(id));
        const waiting = inView.filter((id) => id !== playing && !played.includes(id));
        const next = playing ? [playing, ...waiting] : waiting;
        return isSame(next, queue) ? queue : next;
      });
    },
  }));

  const [onVideoEnd] = useState(() => (productId: string) => {
    productVideoPlayed.current = [...productVideoPlayed.current, productId];
    setViewportItems((queue) => queue.filter((id) => id !== productId));
  });

  const current = playVideoFirst ? viewportItems[0] : undefined;
  const checkIsVisibleVideo = useCallback(
    (productId: string) => current !== undefined && productId === current,
    [current],
  );
  return {
    ...viewability,
    viewportItems,
    onVideoEnd,
    checkIsVisibleVideo,
  };
}
