import { StackActions, useNavigation, type NavigationProp } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { AnimatedFlatListScreen } from '@/components/core/engine/AnimatedFlatListScreen';
import { BlockComponent } from '@/components/core/engine/BlockComponent';
import { useLoadedBlocks } from '@/components/core/engine/useLoadedBlocks';
import { useSensorBlockProvider } from '@/components/core/engine/visibleBlocks';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { useParams } from '@/routing/useParams';
import type { DesignBlock } from '@/stores/appDesign';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { useList } from './listContext';
import { SegmentActiveProductPage } from './SegmentActiveProductPage';
import { useKeepFilters } from './useKeepFilters';
import { useListTitle } from './useListTitle';
import { useProductsDesign } from './useProductsDesign';
import { useStartAtTop } from './useStartAtTop';

/** The list is a block much taller than the screen: it is in view as soon as any of it is. */
const viewabilityConfig = { itemVisiblePercentThreshold: 0, minimumViewTime: 0 };

const keyOf = (block: DesignBlock) => `${block.type}-${block.id}`;

/** What the list was opened with, and what is known of it now. */
function useRouteOfList() {
  const { productId, title } = useParams('ProductsScreen');
  const { collectionDetail, totalProducts } = useList();
  const navigation = useNavigation<NavigationProp<Record<string, object>>>();

  const openProduct = useEffectEvent(() => {
    if (productId)
      navigation.dispatch(
        StackActions.push('ProductDetailScreen', { productId, from: 'Product List' }),
      );
  });
  useEffect(() => openProduct(), []);

  const found = collectionDetail?.title ?? title;
  useEffect(() => {
    if (found !== undefined || totalProducts !== undefined)
      navigation.setParams({ title: found, totalProducts });
  }, [navigation, found, totalProducts]);
}

/** The merchant's blocks, the products among them, in one scroll. */
export function ProductsScreen() {
  const { collection } = useList();
  const { screen, blocks, refreshing, refresh } = useProductsDesign();
  const { onViewableItemsChanged } = useSensorBlockProvider(blocks);
  useRouteOfList();
  useKeepFilters();
  useStartAtTop();

  const renderBlock = useCallback(
    ({ item }: ListRenderItemInfo<DesignBlock>) => (
      <BlockComponent {...item} screenType={screen?.type} screenSettings={screen?.settings} />
    ),
    [screen],
  );
  const collectionId = cleanShopifyPrefix(collection.id);
  return (
    <>
      {collectionId ? <SegmentActiveProductPage collectionId={collectionId} /> : null}
      <AnimatedFlatListScreen
        title={useListTitle()}
        data={useLoadedBlocks(blocks)}
        keyExtractor={keyOf}
        renderItem={renderBlock}
        contentContainerStyle={{
          paddingVertical: Number(screen?.settings?.body_padding_vertical ?? 16),
        }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={onViewableItemsChanged}
      />
    </>
  );
}
