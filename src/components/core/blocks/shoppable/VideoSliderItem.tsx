import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Image, type ImageProps } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Video } from '@/components/video/Video';
import type { Product } from '@/services/products/types';
import type { DesignSettings } from '@/stores/branding';
import { parseBorderRadius, parseRatio } from '@/theme/parseStyleSetting';
import { convertResizeMode } from '@/utils/mediaSettings';
import { MuteButton } from './MuteButton';
import { videoOf } from './videoOf';

interface VideoSliderItemProps {
  product: Product;
  index: number;
  width: number;
  /** The design of the row's videos. */
  settings: DesignSettings;
  isVisible: boolean;
  onPress: (index: number) => void;
}

/** A product in the row: its picture, and its video while it is this one's turn. */
export const VideoSliderItem = memo(function VideoSliderItem({
  product,
  index,
  width,
  settings,
  isVisible,
  onPress,
}: VideoSliderItemProps) {
  const [muted, setMuted] = useState(settings.muted !== false);
  const video = videoOf(product);
  // phones play only a few videos at a time: the others have no player
  const isPlaying = video && isVisible;
  /** The picture stays until there is something to see behind it. */
  const [isRolling, setRolling] = useState(false);
  if (isRolling && !isPlaying) setRolling(false);
  const resizeMode = convertResizeMode(settings.image_adjustment);
  return (
    <View
      style={[
        styles.tile,
        { width, aspectRatio: parseRatio(settings.ratio), borderRadius: parseBorderRadius() },
      ]}
    >
      <TouchableOpacity
        aria-label={product.title}
        activeOpacity={0.8}
        onPress={() => onPress(index)}
        style={StyleSheet.absoluteFill}
      >
        {isPlaying ? (
          <Video
            source={video.url}
            resizeMode={resizeMode}
            muted={muted}
            onProgress={() => setRolling(true)}
            style={[StyleSheet.absoluteFill, styles.video]}
          />
        ) : null}
        <Animated.View style={[StyleSheet.absoluteFill, fading, { opacity: isRolling ? 0 : 1 }]}>
          <Image
            source={product.featuredImage?.url}
            resizeMode={resizeMode as ImageProps['resizeMode']}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </TouchableOpacity>
      {video ? (
        <MuteButton muted={muted} onToggle={() => setMuted(!muted)} style={styles.mute} />
      ) : null}
    </View>
  );
});

const fading = { transitionProperty: 'opacity', transitionDuration: 300 } as const;

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.08)' },
  video: { pointerEvents: 'none' },
  mute: { position: 'absolute', end: 8, bottom: 8 },
});
