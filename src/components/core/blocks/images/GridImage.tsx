import { useCallback, useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { useHideEmpty } from '@/components/core/blocks/shared/useHideEmpty';
import { useBlockData } from '@/components/core/engine/blockData';
import { ImageElement } from '@/components/core/engine/ImageElement';
import type { ElementProps } from '@/components/core/engine/registry';
import { GridList } from '@/components/ui/GridList';
import type { DesignElement } from '@/stores/branding';
import { imagesOf, pictureSettings } from './imagesOf';

const keyOf = (_item: unknown, index: number) => String(index);

/** Pictures in columns. */
export default function GridImage({ settings = {} }: ElementProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const images = useMemo(() => imagesOf(settings), [settings]);
  useHideEmpty(images.length === 0);
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<DesignElement>) => (
      <ImageElement settings={{ ...pictureSettings(settings), ...item.settings }} />
    ),
    [settings],
  );
  return (
    <GridList
      scrollEnabled={false}
      data={images}
      keyExtractor={keyOf}
      renderItem={renderItem}
      numColumns={Number(settings.column) || 1}
      gap={Number(settings.gap) || 0}
      paddingContainer={paddingHorizontalBlock}
    />
  );
}
