import { useCallback, useMemo } from 'react';
import ImageSlider from '@/components/core/blocks/images/ImageSlider';
import { mergeDeep } from '@/components/core/engine/mergeDeep';
import type { ElementProps } from '@/components/core/engine/registry';
import type { Collection } from '@/services/collections/types';
import { CollectionItem } from './CollectionItem';
import { useCollectionBlock } from './useCollectionBlock';
import { useTileDesign } from './useTileDesign';

/** Collections as large as the block, one after the other. */
export default function CollectionSlider({ settings = {}, elements }: ElementProps) {
  const { collections, isLoading } = useCollectionBlock(settings.collection_ids);
  const { border_radius } = settings;
  const own = elements?.collection_item;
  // The pictures are round, not the pages: those would cut into the names below.
  const square = useMemo(() => ({ ...settings, border_radius: 0 }), [settings]);
  const design = useMemo(() => {
    const round = { elements: { image: { settings: { border_radius } } } };
    return border_radius === undefined ? own : mergeDeep(own, round);
  }, [own, border_radius]);
  const { name } = useTileDesign(design);
  const renderItem = useCallback(
    (collection: Collection) => (
      <CollectionItem collection_item={design} collection={collection} isLoading={isLoading} />
    ),
    [design, isLoading],
  );
  return (
    <ImageSlider
      settings={square}
      elements={elements}
      data={collections}
      renderItem={renderItem}
      dotPosition={name.position === 'inside_image' ? 'inside' : 'outside'}
    />
  );
}
