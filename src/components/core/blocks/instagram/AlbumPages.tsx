import { useRef } from 'react';
import { useWindowDimensions, type FlatList } from 'react-native';
import { useArrowKeys } from '@/components/ui/ImageViewer/browser';
import { SnapList } from '@/components/ui/SnapList';
import { pageRest } from '@/components/ui/SnapList/pageRest';
import { MediaPage } from './MediaPage';
import type { InstagramMedia } from './useInstagramMedia';

interface AlbumPagesProps {
  pages: InstagramMedia[];
  /** The room between the texts above and below. */
  height: number;
  index: number;
  onTurn: (index: number) => void;
}

/** The pictures and videos of a post, swiped through or turned with the arrow keys. */
export function AlbumPages({ pages, height, index, onTurn }: AlbumPagesProps) {
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<InstagramMedia>>(null);
  useArrowKeys((step) => {
    if (pages[index + step]) list.current?.scrollToIndex({ index: index + step });
  });
  return (
    <SnapList
      key={width}
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      data={pages}
      keyExtractor={({ id }) => id}
      windowSize={3}
      initialScrollIndex={index}
      getItemLayout={(_data, place) => ({ length: width, offset: place * width, index: place })}
      {...pageRest({ width, count: pages.length }, (page) => {
        if (page !== index && pages[page]) onTurn(page);
      })}
      renderItem={({ item, index: place }) => (
        <MediaPage media={item} width={width} height={height} isCurrent={place === index} />
      )}
    />
  );
}
