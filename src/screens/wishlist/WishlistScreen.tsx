import type { ListRenderItemInfo } from 'react-native';
import { AnimatedFlatListScreen } from '@/components/core/engine/AnimatedFlatListScreen';
import { BlockComponent } from '@/components/core/engine/BlockComponent';
import { useBlocks } from '@/components/core/engine/useBlocks';
import { useLoadedBlocks } from '@/components/core/engine/useLoadedBlocks';
import { useBottomInset } from '@/components/tabBar/useBottomInset';
import { Apology } from '@/components/ui/Apology';
import { useWishlist } from '@/services/wishlist/useWishlist';
import type { DesignBlock } from '@/stores/appDesign';
import { useWishlistStore } from '@/stores/wishlist';

/** For designs without a wishlist of their own. */
const builtIn: Record<'wishlist' | 'wishlist_empty', DesignBlock[]> = {
  wishlist: [
    {
      id: 'wishlist',
      type: 'wishlist',
      visibility: true,
      settings: { padding_horizontal: 16 },
      elements: { wishlist: {} },
    },
  ],
  wishlist_empty: [
    {
      id: 'wishlist_empty',
      type: 'wishlist_empty',
      visibility: true,
      settings: { padding_horizontal: 16, padding_top: 100 },
      elements: {
        wishlist_empty: {
          settings: { gap: 8 },
          elements: {
            image: {
              settings: {
                width: 100,
                height: 100,
                image_url: require('@/assets/images/wishlist.webp'),
              },
            },
            title: {
              settings: {
                value: 'wishlist:wishlist_empty_description',
                text_align: 'center',
                font_size: 16,
                font_weight: 600,
              },
            },
          },
        },
      },
    },
  ],
};

/** While the merchant's own design may still come. */
const NONE: DesignBlock[] = [];

const keyOf = (block: DesignBlock) => `${block.type}-${block.id}`;
const renderBlock = ({ item }: ListRenderItemInfo<DesignBlock>) => <BlockComponent {...item} />;

/** The products that the shopper saved, in the merchant's design. */
export function WishlistScreen() {
  const { products, hasFailed, isRefused, retry, ...list } = useWishlist();
  const isComing = list.isLoadingWishlistIds || list.isLoadingProducts;
  const isEmpty = useWishlistStore((state) => state.wishlist.length === 0) && !isComing;
  const filled = useBlocks('wishlist');
  const empty = useBlocks('wishlist_empty');
  const { screenDefault, isLoading } = isEmpty ? empty : filled;
  const ours = isLoading ? NONE : builtIn[isEmpty ? 'wishlist_empty' : 'wishlist'];
  const blocks = screenDefault?.blocks?.length ? screenDefault.blocks : ours;
  const data = useLoadedBlocks(blocks);
  const paddingBottom = 20 + useBottomInset();

  // what was read before is good enough without a connection
  const isUnknown = hasFailed && !isRefused && !products;
  if (isEmpty && isUnknown) return <Apology onRetry={retry} />;
  return (
    <AnimatedFlatListScreen
      data={data}
      keyExtractor={keyOf}
      renderItem={renderBlock}
      contentContainerStyle={{ paddingBottom }}
    />
  );
}
