import { useEffect, useMemo } from 'react';
import { useBlocks } from '@/components/core/engine/useBlocks';
import { navigateNow } from '@/routing/navigate';
import { useParams } from '@/routing/useParams';
import { BlocksScreen } from './BlocksScreen';
import { builtIn, withCollections } from './collectionBlocks';

/** The shop's collections as the merchant designed their page, or those of a campaign. */
export function CollectionScreen() {
  const { collectionIds, title, handle } = useParams('CollectionScreen');
  const { screenDefault, isLoading, refreshing, handleRefetch } = useBlocks('collection_list');

  // A link may name a single collection: its products open above.
  useEffect(() => {
    if (handle && handle !== 'all')
      navigateNow('ProductsScreen', { collectionId: handle, collectionIdType: 'handle' });
  }, [handle]);

  const blocks = useMemo(() => {
    const designed = Array.isArray(screenDefault?.blocks) ? screenDefault.blocks : [];
    const page = designed.find(({ type }) => type === 'collection_page_grid') ?? builtIn;
    if (collectionIds?.length) return [withCollections(page, { collection_ids: collectionIds })];
    return designed.length > 0 || isLoading ? designed : [builtIn];
  }, [screenDefault, isLoading, collectionIds]);

  return (
    <BlocksScreen
      title={title}
      blocks={blocks}
      type="collection_list"
      settings={screenDefault?.settings}
      refreshing={refreshing}
      onRefresh={handleRefetch}
    />
  );
}
