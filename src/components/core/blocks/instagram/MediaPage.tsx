import { StyleSheet, View } from 'react-native';
import { usePictureRatios } from '@/components/core/blocks/shared/usePictureRatios';
import { Image } from '@/components/ui/Image';
import { Video } from '@/components/video/Video';
import { pictureOf, type InstagramMedia } from './useInstagramMedia';

interface MediaPageProps {
  media: InstagramMedia;
  width: number;
  /** The room between the texts above and below. */
  height: number;
  isCurrent: boolean;
}

/** One picture or video, whole. */
export const MediaPage = ({ media, width, height, isCurrent }: MediaPageProps) => (
  <View style={[styles.page, { width, height }]}>
    {media.media_type === 'VIDEO' && media.media_url ? (
      <Film {...{ media, width, height, isCurrent }} />
    ) : (
      <Image
        source={pictureOf(media)}
        resizeMode="contain"
        alt={media.caption}
        style={styles.all}
      />
    )}
  </View>
);

/** The player is no larger than the film, so that its buttons lie on it. */
function Film({ media, width, height, isCurrent }: MediaPageProps) {
  const [ratio = 1] = usePictureRatios(media.thumbnail_url) ?? [];
  const shownWidth = Math.min(width, height * ratio);
  return (
    <Video
      source={media.media_url}
      thumbnail={media.thumbnail_url}
      play={isCurrent}
      muted={false}
      repeat={false}
      controls
      style={{ width: shownWidth, height: shownWidth / ratio }}
    />
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  all: { width: '100%', height: '100%' },
});
