import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { Shelf } from '@/components/core/blocks/shared/Shelf';
import { useHideEmpty } from '@/components/core/blocks/shared/useHideEmpty';
import { useBlockData } from '@/components/core/engine/blockData';
import { isRecord } from '@/utils/records';
import type { ElementProps } from '@/components/core/engine/registry';
import { ReviewCard, type PraisingReview } from './ReviewCard';

const isShown = (item: unknown): item is PraisingReview =>
  isRecord(item) && item.visibility === true;
const keyOf = (_item: unknown, index: number) => String(index);

/** Kind words that the merchant picked, in a row that is swiped through. */
export default function PositiveReviewElement({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock, setStyle } = useBlockData();
  const { items } = settings;
  const reviews = useMemo(() => (Array.isArray(items) ? items.filter(isShown) : []), [items]);
  useHideEmpty(reviews.length === 0);
  useEffect(() => setStyle(styles.block), [setStyle]);

  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<PraisingReview>) => (
      <ReviewCard review={item} settings={settings} elements={elements} />
    ),
    [settings, elements],
  );
  return (
    <Shelf
      data={reviews}
      keyExtractor={keyOf}
      renderItem={renderItem}
      padding={paddingHorizontalBlock}
      gap={Number(settings.gap) || 12}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingHorizontal: paddingHorizontalBlock }]}
    />
  );
}

const SHADOW = 16;
const styles = StyleSheet.create({
  // block and list would cut the cards' shadows off
  block: { overflow: 'visible' },
  list: { marginBottom: -SHADOW },
  content: { paddingBottom: SHADOW },
});
