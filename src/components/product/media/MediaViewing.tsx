import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type FlatList } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SlidingDotCarousel } from '@/components/pager/SlidingDotCarousel';
import { Icon } from '@/components/ui/Icon';
import { useArrowKeys } from '@/components/ui/ImageViewer/browser';
import { Page } from '@/components/ui/ImageViewer/Page';
import { Modal } from '@/components/ui/Modal';
import { SnapList } from '@/components/ui/SnapList';
import { pageRest } from '@/components/ui/SnapList/pageRest';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { Film } from './Film';
import { PagerPage } from './PagerPage';

interface MediaViewingItem {
  type: 'image' | 'video';
  /** Of the picture, of the video's file, or of the page that YouTube plays it on. */
  url: string;
}

interface MediaViewingProps {
  visible: boolean;
  data: MediaViewingItem[];
  /** The page in front. Its owner moves it along when `onChangeActive` tells of a new one. */
  indexActive: number;
  onChangeActive: (index: number) => void;
  onClose: () => void;
}

/** A product's pictures and videos over the full screen: swipe for the next, pull away to close. */
export const MediaViewing = ({ visible, onClose, ...props }: MediaViewingProps) => (
  <Modal
    visible={visible}
    onClose={onClose}
    fullScreen
    isBottom={false}
    modalProps={{ animationIn: 'fadeIn', animationOut: 'fadeOut', ...TIMES }}
    customStyles={{ safeArea: styles.clear, modalBody: styles.whole }}
  >
    <Pages {...props} onClose={onClose} />
  </Modal>
);

function Pages({ data, indexActive, onChangeActive, onClose }: Omit<MediaViewingProps, 'visible'>) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const bottom = insets.bottom || 20;
  const { width, height } = useWindowDimensions();
  const list = useRef<FlatList<MediaViewingItem>>(null);
  const [isZoomed, setZoomed] = useState(false);
  const listeners = pageRest({ width, count: data.length }, (index) => {
    if (index !== indexActive) onChangeActive(index);
  });

  /** How far a finger has pulled the picture; the page behind shows through. */
  const pulled = useSharedValue(0);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: pulled.get() }] }));
  const dimmed = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(0.6, Math.abs(pulled.get()) / height),
  }));

  useArrowKeys((pages) => {
    const index = indexActive + pages;
    if (data[index] && !isZoomed) list.current?.scrollToIndex({ index });
  });

  return (
    <View style={{ width, height }}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dark, dimmed]} />
      <Animated.View style={[styles.fill, moved]}>
        <SnapList
          key={width}
          ref={list}
          horizontal
          pagingEnabled
          scrollEnabled={!isZoomed}
          showsHorizontalScrollIndicator={false}
          data={data}
          keyExtractor={(_item, index) => String(index)}
          windowSize={3}
          initialScrollIndex={indexActive}
          getItemLayout={(_data, index) => ({ length: width, offset: index * width, index })}
          {...listeners}
          renderItem={({ item, index }) => (
            <PagerPage isInFront={index === indexActive}>
              {item.type === 'image' ? (
                <Page
                  address={item.url}
                  width={width}
                  height={height}
                  pulled={pulled}
                  onZoom={setZoomed}
                  onClose={onClose}
                />
              ) : (
                <Film
                  url={item.url}
                  width={width}
                  height={height - bottom - DOTS}
                  isPlaying={index === indexActive}
                />
              )}
            </PagerPage>
          )}
        />
      </Animated.View>
      {data.length > 1 ? (
        <SlidingDotCarousel
          length={data.length}
          currentIndex={indexActive}
          maxIndicators={3}
          colorActive={colors.white}
          containerStyle={{ bottom }}
        />
      ) : null}
      <TouchableOpacity
        aria-label={t('common:button_close')}
        onPress={onClose}
        style={[styles.close, { top: insets.top ? insets.top + 16 : 24 }]}
      >
        <Icon name="close" size={32} color={colors.white} />
      </TouchableOpacity>
    </View>
  );
}

/** Height of the strip with the dots: a player's controls stay above it. */
const DOTS = 24;
const TIMES = { animationInTiming: 300, animationOutTiming: 300, backdropOpacity: 0 };

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  whole: { marginTop: 0, marginBottom: 0, marginHorizontal: 0 },
  fill: { flex: 1 },
  dark: { backgroundColor: colors.black },
  close: {
    position: 'absolute',
    start: 14,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
