import { useRef, useState } from 'react';
import { StyleSheet, View, type FlatList as NativeList } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { SlidingDot } from '@/components/pager/SlidingDot';
import { AnimatedFlatList } from '@/components/ui/FlatList';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useInterval } from '@/utils/useInterval';
import { highlight1Picture, highlight2Picture, highlight3Picture } from '../icons';

const pictures = [highlight1Picture, highlight2Picture, highlight3Picture];
/** Milliseconds. */
const NEXT_AFTER = 3000;

/** What the current design format brings, one page after the other. */
export function UpgradeHighlights() {
  const { t } = useTranslation();
  const list = useRef<NativeList>(null);
  const page = useRef(0);
  const [width, setWidth] = useState(0);
  const scrollX = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x));
  useInterval(() => {
    page.current = (page.current + 1) % pictures.length;
    list.current?.scrollToOffset({ offset: page.current * width });
  }, NEXT_AFTER);

  return (
    <View
      style={styles.highlights}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <AnimatedFlatList
        ref={list}
        horizontal
        pagingEnabled
        bounces={false}
        data={pictures}
        keyExtractor={(_, index) => String(index)}
        onScroll={onScroll}
        renderItem={({ item, index }) => (
          <View style={[styles.page, { width }]}>
            <SvgText xml={item} width={width} height={(width * 9) / 16} />
            <Typography fontWeight={600} textAlign="center">
              {t(`zudovod_design:modal_ask_update_highlight${index + 1}_title`)}
            </Typography>
            <Typography textAlign="center" lineHeight={20} colorVariant="secondary">
              {t(`zudovod_design:modal_ask_update_highlight${index + 1}_description`)}
            </Typography>
          </View>
        )}
      />
      <SlidingDot length={pictures.length} gap={4} scrollX={scrollX} position="outside" />
    </View>
  );
}

const styles = StyleSheet.create({
  highlights: { gap: 12, marginBottom: 24 },
  page: { gap: 8, overflow: 'hidden' },
});
