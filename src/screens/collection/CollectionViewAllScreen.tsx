import { useMemo } from 'react';
import { useParams } from '@/routing/useParams';
import { BlocksScreen } from './BlocksScreen';
import { withCollections } from './collectionBlocks';

/** All collections of a block that shows a part of them elsewhere. */
export function CollectionViewAllScreen() {
  const { block, screenSettings } = useParams('CollectionViewAllScreen');
  const blocks = useMemo(() => (block ? [withCollections(block)] : []), [block]);
  const title = block?.elements?.block_heading?.elements?.title?.settings?.value;
  return <BlocksScreen title={title} blocks={blocks} settings={screenSettings} />;
}
