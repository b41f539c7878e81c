import { useCallback, useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import ProductItem from '@/components/product/ProductItem';
import { EndOfList } from '@/components/ui/EndOfList';
import { GridList } from '@/components/ui/GridList';
import { nestedList } from '@/components/ui/SnapList/nestedList';
import type { Product } from '@/services/products/types';
import { productKey, useProductBlock } from './useProductBlock';

/** A collection's products in columns; the last block of a screen may go on to the collection's end. */
export default function ProductGrid({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock, lastIndex } = useBlockData();
  const { sort_key: sortKey, reverse, gap, gap_horizontal, gap_vertical, column } = settings;
  const { products, isLoadingProducts, isInParts, pagingProducts, cardProps, viewability } =
    useProductBlock(settings, { sortKey, reverse });
  const goesOn = isInParts || (lastIndex && settings.load_more);

  const design = elements?.product_item;
  // The cell gives the card its width.
  const cardSettings = useMemo(() => ({ ...design?.settings, width: '100%' }), [design]);
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<Product>) => (
      <ProductItem
        {...cardProps(item)}
        isLoading={isLoadingProducts}
        settings={cardSettings}
        elements={design?.elements}
        containerStyle={{ flexGrow: 1, marginBottom: Number(gap) || 0 }}
        from="Product Grid"
      />
    ),
    [cardProps, isLoadingProducts, cardSettings, design, gap],
  );

  return (
    <GridList
      {...nestedList}
      scrollEnabled={false}
      data={products}
      keyExtractor={productKey}
      renderItem={renderItem}
      numColumns={Number(column) || 2}
      gap={Number(gap) || 0}
      gapHorizontal={Number(gap_horizontal) || 0}
      gapVertical={Number(gap_vertical) || 0}
      paddingContainer={paddingHorizontalBlock || settings.padding_horizontal || 0}
      // One row at a time, so that the finger never waits for them.
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      removeClippedSubviews
      onEndReachedThreshold={1.5}
      onEndReached={goesOn ? pagingProducts.onEndReached : undefined}
      ListFooterComponent={goesOn ? <EndOfList {...pagingProducts} /> : undefined}
      {...viewability}
    />
  );
}
