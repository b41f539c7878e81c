import { StyleSheet, View } from 'react-native';
import { ImageElement } from '@/components/core/engine/ImageElement';
import { Video } from '@/components/video/Video';
import type { Product } from '@/services/products/types';
import type { DesignSettings } from '@/stores/branding';
import { useTheme } from '@/theme/theme';
import { convertResizeMode } from '@/utils/mediaSettings';

interface CardPictureProps {
  product: Product;
  settings?: DesignSettings;
  borderRadius: number;
  /** The product's first video plays over the picture. */
  isPlaying: boolean;
  onVideoEnd?: (productId: string) => void;
}

export function CardPicture({
  product,
  settings,
  borderRadius,
  isPlaying,
  onVideoEnd,
}: CardPictureProps) {
  const { theme } = useTheme();
  const video = isPlaying
    ? product.media?.nodes.find(({ mediaContentType }) => mediaContentType === 'VIDEO')
    : undefined;
  const source = video?.sources?.[0]?.url;
  return (
    <>
      <ImageElement settings={settings} image_url={product.featuredImage?.url} />
      {source ? (
        <View style={[styles.video, { borderRadius, backgroundColor: theme.background }]}>
          <Video
            source={source}
            thumbnail={video?.previewImage?.url}
            repeat={false}
            resizeMode={convertResizeMode(settings?.image_adjustment)}
            onEnd={() => onVideoEnd?.(product.id)}
            style={StyleSheet.absoluteFill}
          />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  // what is pressed is the card below
  video: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
