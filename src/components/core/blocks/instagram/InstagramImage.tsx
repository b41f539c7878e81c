import { useCallback, useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { useHiding } from '@/components/core/blocks/shared/useHiding';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { GridList } from '@/components/ui/GridList';
import { InstagramItem } from './InstagramItem';
import { InstagramMediaDetail } from './InstagramMediaDetail';
import { SkeletonInstagram } from './SkeletonInstagram';
import { useInstagramMedia, type InstagramMedia } from './useInstagramMedia';

const keyOf = ({ id }: InstagramMedia) => id;

/** What the shop posted lately, in columns. A press opens a post over the screen. */
export default function InstagramImage({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const { media, isFetching, refetch } = useInstagramMedia();
  const [opened, setOpened] = useState<InstagramMedia>();
  useHiding({
    isEmpty: media?.length === 0,
    hasFailed: !media && !isFetching,
    readAgain: () => void refetch(),
  });

  const pictureSettings = elements?.image?.settings;
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<InstagramMedia>) => (
      <InstagramItem item={item} settings={pictureSettings} onPress={setOpened} />
    ),
    [pictureSettings],
  );
  if (!media) return <SkeletonInstagram />;
  return (
    <>
      <GridList
        scrollEnabled={false}
        data={media}
        keyExtractor={keyOf}
        renderItem={renderItem}
        numColumns={Number(settings.column) || 3}
        gap={Number(settings.gap) || 0}
        paddingContainer={paddingHorizontalBlock}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
      />
      {opened ? <InstagramMediaDetail {...opened} onClose={() => setOpened(undefined)} /> : null}
    </>
  );
}
