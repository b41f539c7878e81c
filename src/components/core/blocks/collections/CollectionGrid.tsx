import { useCallback } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { EndOfList } from '@/components/ui/EndOfList';
import { GridList } from '@/components/ui/GridList';
import type { Collection } from '@/services/collections/types';
import { CollectionItem } from './CollectionItem';
import { collectionKey, useCollectionBlock } from './useCollectionBlock';
import { NoCollections } from './NoCollections';
import { ViewAllTile } from './ViewAllTile';

/** Collections in columns: all of them, or the first ones with a way to the others. */
export default function CollectionGrid({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock, parentBlockType } = useBlockData();
  /** The shop's page of collections, which goes on to the last of them. */
  const isPage = parentBlockType === 'collection_page_grid';
  const { collections, isLoading, isEmpty, hasFailed, pagingCollections, readAgain } =
    useCollectionBlock(settings.collection_ids, { isMainThing: isPage });
  const columns = Number(settings.column) || 3;
  // "all" is no number
  const count = Number(settings.display_number_items) || 0;
  const goesOn = isPage && !count && !settings.collection_ids;
  // How many of the shop's collections will come is not known: one large picture is enough to wait with.
  const isOpen = isLoading && columns === 1 && !settings.collection_ids;
  const shown = collections.slice(0, isOpen ? 1 : count || undefined);

  const design = elements?.collection_item;
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<Collection>) => {
      const Tile = index === count - 1 && !isLoading ? ViewAllTile : CollectionItem;
      return <Tile collection_item={design} collection={item} isLoading={isLoading} />;
    },
    [design, count, isLoading],
  );

  if (isEmpty || hasFailed)
    return isPage ? <NoCollections onRetry={hasFailed ? readAgain : undefined} /> : null;
  return (
    <GridList
      scrollEnabled={false}
      data={shown}
      keyExtractor={collectionKey}
      renderItem={renderItem}
      numColumns={columns}
      gap={Number(settings.gap) || 0}
      paddingContainer={paddingHorizontalBlock}
      onEndReachedThreshold={0.5}
      onEndReached={goesOn ? pagingCollections.onEndReached : undefined}
      ListFooterComponent={goesOn ? <EndOfList {...pagingCollections} /> : undefined}
    />
  );
}
