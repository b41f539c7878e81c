import { useWindowDimensions } from 'react-native';
import { useAskingAgain } from '@/components/core/blocks/shared/useAskingAgain';
import { useHiding } from '@/components/core/blocks/shared/useHiding';
import { useIsOnScreen } from '@/components/core/blocks/shared/useIsOnScreen';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useCollection } from '@/services/collections/useCollection';
import { parseBorderRadius } from '@/theme/parseStyleSetting';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { ShoppableVideoItem } from './ShoppableVideoItem';
import { videoOf } from './videoOf';

const USUAL_RATIO = 4 / 3;
const CARD_WIDTH = 280;

/** The video of a collection's first product, with the collection's products over it. */
export default function ShoppableVideo({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock, blockData } = useBlockData();
  const { t } = useTranslation();
  const screen = useWindowDimensions();
  const isActive = useIsOnScreen(false); // a video is too expensive to start on a guess
  const collectionId = addShopifyPrefix(settings.collection_id, { type: 'collection' });
  const { collection, products, isLoading, ...list } = useCollection(collectionId);
  useHiding({ ...list, isEmpty: !collectionId, isUnfilled: products?.length === 0 });
  useAskingAgain(list.hasFailed, list.readAgain);

  const width = screen.width - 2 * paddingHorizontalBlock;
  const borderRadius = parseBorderRadius();
  if (isLoading)
    return (
      <SkeletonContainer borderRadius={borderRadius}>
        <SkeletonItem width={width} aspectRatio={USUAL_RATIO} />
      </SkeletonContainer>
    );
  if (!products?.length) return null;

  const heading = blockData.elements?.block_heading?.elements?.title?.settings?.value;
  const title = heading || collection?.title;
  return (
    <ShoppableVideoItem
      products={products}
      paging={list.paging}
      isActive={isActive}
      width={width}
      // an upright video would be higher than a tablet
      height={Math.min(width / (videoOf(products[0])?.ratio ?? USUAL_RATIO), screen.height)}
      borderRadius={borderRadius}
      cardWidth={CARD_WIDTH}
      image_adjustment={elements?.video?.settings?.image_adjustment}
      label={title && t(title)}
      onPress={() => navigate('SingleShoppableScreen', { collection_id: collectionId, title })}
    />
  );
}
