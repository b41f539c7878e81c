import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type FlatList } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/translator';
import { useLayer } from '@/platform/layer';
import { Icon } from '../Icon';
import { LayerPortal } from '../LayerPortal';
import { SnapList } from '../SnapList';
import { pageRest } from '../SnapList/pageRest';
import { TouchableOpacity } from '../TouchableOpacity';
import { Typography } from '../Typography';
import { useArrowKeys } from './browser';
import { Page } from './Page';

interface ImageViewerProps {
  images: string[];
  /** The picture it opens on. */
  index?: number;
  visible: boolean;
  onClose: () => void;
  onChangeIndex?: (index: number) => void;
  /** Drawn over the lower edge, with the position of the picture in view. */
  footer?: (index: number) => ReactNode;
}

/** Pictures over the full screen: swipe for the next, pinch or tap twice to enlarge, pull down to close. */
export const ImageViewer = ({ visible, ...props }: ImageViewerProps) =>
  visible && props.images.length > 0 ? (
    <LayerPortal>
      <Viewer {...props} />
    </LayerPortal>
  ) : null;

const FADE = { duration: 200 };

function Viewer({
  images,
  index: first = 0,
  onClose,
  onChangeIndex,
  footer = (index) => <Position index={index} count={images.length} />,
}: Omit<ImageViewerProps, 'visible'>) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const list = useRef<FlatList<string>>(null);
  const [index, setIndex] = useState(first);
  // the width of the screen that a picture was enlarged on: a turned phone starts afresh
  const [zoomedAt, setZoomedAt] = useState<number>();
  const isZoomed = zoomedAt === width;

  const shown = useSharedValue(0);
  const pulled = useSharedValue(0);
  useEffect(() => shown.set(withTiming(1, FADE)), [shown]);
  const close = () => {
    shown.set(withTiming(0, FADE));
    setTimeout(onClose, FADE.duration);
  };
  const layer = useLayer({ isOpen: true, onClose: close });

  const turnTo = (next: number) => {
    if (next === index || !images[next]) return;
    setIndex(next);
    onChangeIndex?.(next);
  };
  useArrowKeys((pages) => {
    if (images[index + pages] && !isZoomed) list.current?.scrollToIndex({ index: index + pages });
  });

  return (
    <Animated.View style={[StyleSheet.absoluteFill, useFading(shown)]}>
      <View {...layer} style={styles.fill}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.dark, useDimming(pulled, height)]} />
        <Animated.View style={[styles.fill, usePulling(pulled)]}>
          <SnapList
            key={width}
            ref={list}
            horizontal
            pagingEnabled
            scrollEnabled={!isZoomed}
            showsHorizontalScrollIndicator={false}
            data={images}
            keyExtractor={(_address, place) => String(place)}
            windowSize={3}
            initialScrollIndex={index}
            getItemLayout={(_data, place) => ({
              length: width,
              offset: place * width,
              index: place,
            })}
            {...pageRest({ width, count: images.length }, turnTo)}
            renderItem={({ item }) => (
              <Page
                address={item}
                width={width}
                height={height}
                pulled={pulled}
                onZoom={(isEnlarged) => setZoomedAt(isEnlarged ? width : undefined)}
                onClose={close}
              />
            )}
          />
        </Animated.View>
        <View style={[styles.footer, { bottom: insets.bottom + 16 }]}>{footer(index)}</View>
        <TouchableOpacity
          aria-label={t('common:button_close')}
          onPress={close}
          style={[styles.close, { top: insets.top + 8 }]}
        >
          <Icon name="close-outline" size={24} color="#FFFFFF" />
        </TouchableOpacity>
      </View>
    </Animated.View>
  );
}

const Position = ({ index, count }: { index: number; count: number }) =>
  count > 1 ? (
    <Typography color="#FFFFFF" style={styles.position}>
      {index + 1} / {count}
    </Typography>
  ) : null;

const useFading = (shown: SharedValue<number>) =>
  useAnimatedStyle(() => ({ opacity: shown.get() }));
const usePulling = (pulled: SharedValue<number>) =>
  useAnimatedStyle(() => ({ transform: [{ translateY: pulled.get() }] }));
/** The page shows through while the picture is being pulled away. */
const useDimming = (pulled: SharedValue<number>, height: number) =>
  useAnimatedStyle(() => ({ opacity: 1 - Math.min(0.6, Math.abs(pulled.get()) / height) }));

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dark: { backgroundColor: '#000000' },
  footer: {
    position: 'absolute',
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  // readable over a bright picture too
  position: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: '#0008',
  },
  close: {
    position: 'absolute',
    borderRadius: 22,
    backgroundColor: '#0008',
    start: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
