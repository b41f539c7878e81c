import { useCallback } from 'react';
import ImageSlider from '@/components/core/blocks/images/ImageSlider';
import type { ElementProps } from '@/components/core/engine/registry';
import type { Collection } from '@/services/collections/types';
import { CollectionItem } from './CollectionItem';
import { useCollectionBlock } from './useCollectionBlock';
import { useTileDesign } from './useTileDesign';

/** Collections as large as the block, one after the other. */
export default function CollectionSlider({ settings = {}, elements }: ElementProps) {
  const { collections, isLoading } = useCollectionBlock(settings.collection_ids);
  const design = elements?.collection_item;
  const { name } = useTileDesign(design);
  const renderItem = useCallback(
    (collection: Collection) => (
      <CollectionItem collection_item={design} collection={collection} isLoading={isLoading} />
    ),
    [design, isLoading],
  );
  return (
    <ImageSlider
      settings={settings}
      elements={elements}
      data={collections}
      renderItem={renderItem}
      dotPosition={name.position === 'inside_image' ? 'inside' : 'outside'}
    />
  );
}
