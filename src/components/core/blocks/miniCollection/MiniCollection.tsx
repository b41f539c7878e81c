import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  collectionKey,
  useCollectionBlock,
} from '@/components/core/blocks/collections/useCollectionBlock';
import { Shelf } from '@/components/core/blocks/shared/Shelf';
import { useBlockData } from '@/components/core/engine/blockData';
import { isRecord } from '@/utils/records';
import type { ElementProps } from '@/components/core/engine/registry';
import { GridList } from '@/components/ui/GridList';
import type { Collection } from '@/services/collections/types';
import { compareShopifyId } from '@/utils/shopifyId';
import { MiniCollectionItem, type MiniEntry, type MiniLayout } from './MiniCollectionItem';

const LAYOUTS: unknown[] = ['grid', 'slide', 'wrap'] satisfies MiniLayout[];
const isShown = (entry: unknown): entry is MiniEntry =>
  isRecord(entry) && entry.visibility !== false && Boolean(entry.collection_id);

/** Chosen collections as small chips. */
export default function MiniCollection({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const { collection_items: items, display_type: layout = 'wrap', show_thumbnail } = settings;
  const entries = useMemo(
    () => (Array.isArray(items) && LAYOUTS.includes(layout) ? items.filter(isShown) : []),
    [items, layout],
  );
  const { collections, isLoading } = useCollectionBlock(
    entries.map((entry) => entry.collection_id),
  );
  const gap = Number(settings.gap) || 8;

  const draw = (collection: Collection): ReactNode => (
    <MiniCollectionItem
      collection={collection}
      elements={elements}
      isLoading={isLoading}
      showImage={Boolean(show_thumbnail)}
      miniCollectionSettings={entries.find(({ collection_id: id }) =>
        compareShopifyId(id, collection.id),
      )}
      display_type={layout}
    />
  );
  const list = {
    data: collections,
    keyExtractor: collectionKey,
    renderItem: ({ item }: { item: Collection }) => <>{draw(item)}</>,
    gap,
  };

  if (entries.length === 0) return null;
  if (layout === 'slide') return <Shelf {...list} padding={paddingHorizontalBlock} />;
  if (layout === 'grid')
    return (
      <GridList
        {...list}
        scrollEnabled={false}
        numColumns={Number(settings.column) || 1}
        paddingContainer={paddingHorizontalBlock}
      />
    );
  return (
    <View style={[styles.lines, { gap }]}>
      {collections.map((collection, index) => (
        <View key={collectionKey(collection, index)}>{draw(collection)}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { flexDirection: 'row', flexWrap: 'wrap' } });
