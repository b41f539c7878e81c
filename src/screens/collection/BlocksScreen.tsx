import { useCallback } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { AnimatedFlatListScreen } from '@/components/core/engine/AnimatedFlatListScreen';
import { BlockComponent } from '@/components/core/engine/BlockComponent';
import { useLoadedBlocks } from '@/components/core/engine/useLoadedBlocks';
import {
  SensorVisibleBlockProvider,
  useSensorBlockProvider,
} from '@/components/core/engine/visibleBlocks';
import { useBottomInset } from '@/components/tabBar/useBottomInset';
import { RefreshControl } from '@/components/ui/RefreshControl';
import type { DesignBlock, ScreenSettings, ScreenType } from '@/stores/appDesign';

interface BlocksScreenProps {
  title?: string;
  blocks: DesignBlock[];
  type?: ScreenType;
  settings?: ScreenSettings;
  refreshing?: boolean;
  onRefresh?: () => void;
}

const keyOf = (block: DesignBlock) => `${block.type}-${block.id}`;

/** Blocks below each other, under a title. */
export const BlocksScreen = (props: BlocksScreenProps) => (
  <SensorVisibleBlockProvider>
    <Blocks {...props} />
  </SensorVisibleBlockProvider>
);

function Blocks({
  title,
  blocks,
  type,
  settings,
  refreshing = false,
  onRefresh,
}: BlocksScreenProps) {
  const sensor = useSensorBlockProvider(blocks);
  const last = blocks.at(-1);
  const renderBlock = useCallback(
    ({ item }: ListRenderItemInfo<DesignBlock>) => (
      <BlockComponent
        {...item}
        screenType={type}
        screenSettings={settings}
        lastIndex={item === last}
      />
    ),
    [type, settings, last],
  );
  return (
    <AnimatedFlatListScreen
      title={title}
      data={useLoadedBlocks(blocks)}
      keyExtractor={keyOf}
      renderItem={renderBlock}
      headerStyle={styles.title}
      contentContainerStyle={{ paddingTop: 16, paddingBottom: 16 + useBottomInset() }}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      {...sensor}
    />
  );
}

const styles = StyleSheet.create({ title: { paddingTop: 0 } });
