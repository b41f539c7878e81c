import { useCollectionBlock } from '@/components/core/blocks/collections/useCollectionBlock';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { openList } from '@/routing/openList';
import type { Collection } from '@/services/collections/types';
import { TagList } from './TagList';

const open = ({ id, title }: Collection) => openList({ collectionId: id, title });

/** Chosen collections as tags. */
export default function CollectionTagSearch({ settings = {} }: ElementProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const { collections, isLoading } = useCollectionBlock(settings.collection_ids ?? []);
  return (
    <TagList
      data={collections}
      titleKey="title"
      settings={settings}
      isLoading={isLoading}
      onPress={open}
      paddingHorizontal={paddingHorizontalBlock}
    />
  );
}
