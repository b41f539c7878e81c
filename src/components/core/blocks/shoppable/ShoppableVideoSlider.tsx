import { useCallback, useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { Shelf } from '@/components/core/blocks/shared/Shelf';
import { useAskingAgain } from '@/components/core/blocks/shared/useAskingAgain';
import { useHiding } from '@/components/core/blocks/shared/useHiding';
import { useIsOnScreen } from '@/components/core/blocks/shared/useIsOnScreen';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { SCREEN_WIDTH } from '@/config/constants';
import { navigate } from '@/routing/navigate';
import { useCollection } from '@/services/collections/useCollection';
import type { Product } from '@/services/products/types';
import type { DesignSettings } from '@/stores/branding';
import { parseBorderRadius, parseDimensionValue, parseRatio } from '@/theme/parseStyleSetting';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { VideoSliderItem } from './VideoSliderItem';

const USUAL_WIDTH = 260;
const keyOf = ({ id }: Product) => id;
const none: DesignSettings = {};

/** The products of a collection in a row; the first one in view plays its video. */
export default function ShoppableVideoSlider({ settings = none, elements }: ElementProps) {
  const { paddingHorizontalBlock: padding } = useBlockData();
  const isPlaying = useIsOnScreen(false); // a video is too expensive to start on a guess
  const collectionId = addShopifyPrefix(settings.collection_id, { type: 'collection' });
  const { products, isLoading, ...list } = useCollection(collectionId);
  useHiding({ ...list, isEmpty: !collectionId, isUnfilled: products?.length === 0 });
  useAskingAgain(list.hasFailed, list.readAgain);

  const video = elements?.video?.settings ?? none;
  const width = Number(parseDimensionValue(video.width, SCREEN_WIDTH)) || USUAL_WIDTH;

  const [current, setCurrent] = useState<string>();
  // A list takes neither of the two anew once it is drawn.
  const [viewability] = useState(() => ({
    viewabilityConfig: {
      itemVisiblePercentThreshold:
        100 - Math.max(0, Math.floor(((width - 2 * padding) / SCREEN_WIDTH) * 100)),
    },
    onViewableItemsChanged: ({ viewableItems: [first] }: { viewableItems: { item: Product }[] }) =>
      first && setCurrent(first.item.id),
  }));

  const { show_product_timer } = settings;
  const { image_adjustment } = video;
  const open = useCallback(
    (index: number) =>
      navigate('ShoppableVideoSliderScreen', {
        collection_id: collectionId,
        image_adjustment,
        index,
        show_product_timer,
      }),
    [collectionId, image_adjustment, show_product_timer],
  );
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<Product>) => (
      <VideoSliderItem
        product={item}
        index={index}
        width={width}
        settings={video}
        isVisible={isPlaying && item.id === current}
        onPress={open}
      />
    ),
    [width, video, isPlaying, current, open],
  );

  if (isLoading) {
    const tile = <SkeletonItem width={width} aspectRatio={parseRatio(video.ratio)} />;
    return (
      <SkeletonContainer borderRadius={parseBorderRadius()}>
        <SkeletonItem flexDirection="row" gap={12}>
          {tile}
          {tile}
        </SkeletonItem>
      </SkeletonContainer>
    );
  }
  return (
    <Shelf
      data={products}
      keyExtractor={keyOf}
      renderItem={renderItem}
      padding={padding}
      gap={12}
      initialNumToRender={3}
      {...viewability}
    />
  );
}
