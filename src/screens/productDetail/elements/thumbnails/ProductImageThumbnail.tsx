import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type FlatList as PlatformList } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { useProductDetailStore } from '@/components/product/productDetail/productDetailStore';
import { useProductDetail } from '@/components/product/productDetail/useProductDetail';
import { FlatList } from '@/components/ui/FlatList';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { Thumbnail } from './Thumbnail';
import { useVariantOfPicture } from './useVariantOfPicture';
import { variantThumbnails, type VariantThumbnail } from './variantThumbnails';

/** The pictures of the variants below the gallery: to look at, and to choose by. */
export default function ProductImageThumbnail({ settings = {}, elements = {} }: ElementProps) {
  const { paddingHorizontalBlock, screenSettings } = useBlockData();
  const { variants, media, setProductDetailStore } = useProductDetail();
  const [shownUrl] = useProductDetailStore((state) => state.media[state.imageIndex]?.image?.url);
  useVariantOfPicture(shownUrl);
  const thumbnails = variantThumbnails(variants);
  const shown = thumbnails.findIndex(({ url }) => url === shownUrl);
  const strip = useStrip(shown);

  return (
    <FlatList
      {...strip}
      horizontal
      data={thumbnails}
      extraData={shownUrl}
      keyExtractor={({ url }) => url}
      renderItem={({ item }) => (
        <Thumbnail
          thumbnail={item}
          settings={elements.image?.settings}
          isShown={item.url === shownUrl}
          onPress={() =>
            setProductDetailStore({
              imageIndex: media.findIndex(({ image }) => image?.url === item.url),
            })
          }
        />
      )}
      // below the edge of the gallery that the next block would lie over
      style={[styles.strip, { marginTop: Number(screenSettings?.border_radius_top) || 0 }]}
      contentContainerStyle={[
        {
          gap: Number(settings.gap ?? 8),
          paddingHorizontal: Number(settings.padding_horizontal ?? paddingHorizontalBlock),
        },
        parseStyleSetting(settings),
      ]}
    />
  );
}

/** Keeps the thumbnail of the gallery's picture in view. */
function useStrip(shown: number) {
  const list = useRef<PlatformList<VariantThumbnail>>(null);
  const visible = useRef<(number | undefined)[]>([]);
  useEffect(() => {
    if (shown < 0 || visible.current.length === 0 || visible.current.includes(shown)) return;
    list.current?.scrollToIndex({ index: shown, animated: true, viewPosition: 0.5 });
  }, [shown]);

  // A list does not take these anew once it is drawn.
  const [sensor] = useState(() => ({
    viewabilityConfig: { itemVisiblePercentThreshold: 100 },
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: { index?: number }[] }) => {
      visible.current = viewableItems.map(({ index }) => index);
    },
    // Far away nothing is drawn yet: the usual width leads there.
    onScrollToIndexFailed: ({ index, averageItemLength }: ScrollFailure) =>
      list.current?.scrollToOffset({ offset: index * averageItemLength, animated: true }),
  }));
  return { ref: list, ...sensor };
}

interface ScrollFailure {
  index: number;
  averageItemLength: number;
}

const styles = StyleSheet.create({ strip: { marginBottom: 16 } });
