import { useCallback, useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import { GridList } from '@/components/ui/GridList';
import type { DesignSettings } from '@/stores/branding';
import { NavigationItem } from './NavigationItem';
import { shortcutsOf, type QuickNavigationEntry } from './shortcuts';

const keyOf = (_item: unknown, index: number) => String(index);

export function GridLayout({ data }: { data: DesignSettings }) {
  const { paddingHorizontalBlock } = useBlockData();
  const shortcuts = useMemo(() => shortcutsOf(data), [data]);
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<QuickNavigationEntry>) => (
      <NavigationItem item={item} data={data} typeRender="grid" />
    ),
    [data],
  );
  return (
    <GridList
      scrollEnabled={false}
      data={shortcuts}
      keyExtractor={keyOf}
      renderItem={renderItem}
      numColumns={Number(data.columns) || 4}
      gap={Number(data.gap) || 0}
      gapVertical={Number(data.gap ?? 12)}
      paddingContainer={paddingHorizontalBlock}
    />
  );
}
