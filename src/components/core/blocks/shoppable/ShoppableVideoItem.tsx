import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Video } from '@/components/video/Video';
import { useTranslation } from '@/i18n/translator';
import type { Product } from '@/services/products/types';
import { convertResizeMode } from '@/utils/mediaSettings';
import type { Paging } from '@/utils/usePaging';
import { useCardPictureSize } from './ProductCardItem';
import { ProductPictures } from './ProductPictures';
import { ShoppableProducts } from './ShoppableProducts';
import { videoOf } from './videoOf';

interface ShoppableVideoItemProps {
  /** The first one's video plays; all of them are offered over it. */
  products: Product[];
  /** For those that follow. */
  paging?: Paging;
  /** In view, so it plays. */
  isActive: boolean;
  width: number;
  height: number;
  borderRadius?: number;
  isFullScreen?: boolean;
  /** Of the products over the video. */
  cardWidth: number;
  image_adjustment?: string;
  /** Milliseconds in view before the products slide in. */
  timerActive?: number | string;
  /** Without it, a press pauses the video, and pictures can be swiped. */
  onPress?: () => void;
  /** Says where a press leads. */
  label?: string;
}

/** From the top of the products over the video to the dots above their buttons. */
const DOTS = 78;

/** A product's video, or its pictures when it has none, with what can be bought over it. */
export function ShoppableVideoItem({
  products,
  paging,
  isActive,
  width,
  height,
  borderRadius = 0,
  isFullScreen = false,
  cardWidth,
  image_adjustment,
  timerActive,
  onPress,
  label,
}: ShoppableVideoItemProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const card = useCardPictureSize();
  const [muted, setMuted] = useState(true);
  const [isPaused, setPaused] = useState(false);
  if (isPaused && !isActive) setPaused(false);

  const [product] = products;
  const video = videoOf(product);
  const resizeMode = convertResizeMode(image_adjustment);

  const drawPictures = () => {
    const pictures = (
      <ProductPictures
        {...{ product, isActive, width, height, resizeMode }}
        isSwiped={!onPress}
        dotsAt={isFullScreen ? bottom + card.height + DOTS : undefined}
      />
    );
    return onPress ? (
      <TouchableOpacity aria-label={label} activeOpacity={1} onPress={onPress}>
        {pictures}
      </TouchableOpacity>
    ) : (
      pictures
    );
  };

  return (
    <View style={{ width, height, borderRadius, overflow: 'hidden' }}>
      {video ? (
        <Video
          source={video.url}
          thumbnail={video.still}
          resizeMode={resizeMode}
          muted={muted}
          play={isActive && !isPaused}
          accessibilityLabel={label ?? t(isPaused ? 'product:video_play' : 'product:video_pause')}
          onPress={onPress ?? (() => setPaused(!isPaused))}
          style={{ width, height }}
        />
      ) : (
        drawPictures()
      )}
      <ShoppableProducts
        products={products}
        paging={paging}
        cardWidth={cardWidth}
        isActive={isActive}
        timerActive={timerActive}
        muted={muted}
        onMute={video && (() => setMuted(!muted))}
        style={isFullScreen && { paddingBottom: bottom || 16 }}
      />
    </View>
  );
}
