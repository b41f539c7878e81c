import { useCallback, useState } from 'react';
import {
  StyleSheet,
  View,
  type ListRenderItemInfo,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Shelf } from '@/components/core/blocks/shared/Shelf';
import { EndOfList } from '@/components/ui/EndOfList';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { Product } from '@/services/products/types';
import { colors } from '@/theme/palette';
import { useLingering } from '@/utils/useLingering';
import type { Paging } from '@/utils/usePaging';
import { MuteButton } from './MuteButton';
import { pill } from './pill';
import { ProductCardItem, useCardPictureSize } from './ProductCardItem';
import { useReveal } from './useReveal';

interface ShoppableProductsProps {
  products: Product[];
  /** Without it there are no more than these. */
  paging?: Paging;
  cardWidth: number;
  isActive: boolean;
  /** Milliseconds in view before the products slide in. */
  timerActive?: number | string;
  /** Without it there is no sound to turn off. */
  onMute?: () => void;
  muted: boolean;
  style?: StyleProp<ViewStyle>;
}

const PADDING = 8;
const SLIDE = 300;
const keyOf = ({ id }: Product) => id;

/** Over the lower edge of a video: its products, and the buttons that hide them and turn the sound on. */
export function ShoppableProducts({
  products,
  paging,
  cardWidth,
  isActive,
  timerActive,
  onMute,
  muted,
  style,
}: ShoppableProductsProps) {
  const { t } = useTranslation();
  const { isShown, toggle } = useReveal(isActive, timerActive);
  const isDrawn = useLingering(isShown, SLIDE);
  const isMotionReduced = useReducedMotion();
  const [height, setHeight] = useState(useCardPictureSize().height);

  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<Product>) => <ProductCardItem product={item} width={cardWidth} />,
    [cardWidth],
  );
  return (
    <View style={[styles.overlay, style]}>
      <HStack style={styles.buttons}>
        <TouchableOpacity
          aria-expanded={isShown}
          hitSlop={6}
          onPress={toggle}
          style={[pill, styles.toggle]}
        >
          <Typography fontWeight={500} color={colors.white}>
            {t(isShown ? 'product:hide_products' : 'product:show_products')}
          </Typography>
          <Icon name={isShown ? 'chevron-down' : 'chevron-up'} color={colors.white} />
        </TouchableOpacity>
        {onMute ? <MuteButton muted={muted} onToggle={onMute} /> : null}
      </HStack>
      <Animated.View
        style={[
          styles.strip,
          isShown ? { height, marginTop: PADDING } : styles.hidden,
          { ...sliding, transitionDuration: isMotionReduced ? 0 : SLIDE },
        ]}
      >
        {isDrawn ? (
          <View
            onLayout={({ nativeEvent: { layout } }) =>
              layout.height > 0 && setHeight(layout.height)
            }
            style={styles.cards}
          >
            <Shelf
              data={products}
              keyExtractor={keyOf}
              renderItem={renderItem}
              padding={0}
              gap={12}
              contentContainerStyle={styles.row}
              initialNumToRender={3}
              onEndReached={paging?.onEndReached}
              ListFooterComponent={
                paging && <EndOfList {...paging} color={colors.white} style={[pill, styles.more]} />
              }
              onEndReachedThreshold={1.5}
            />
          </View>
        ) : null}
      </Animated.View>
    </View>
  );
}

const sliding = {
  transitionProperty: 'all',
} as const;

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    paddingVertical: PADDING,
    pointerEvents: 'box-none',
  },
  buttons: {
    justifyContent: 'space-between',
    paddingHorizontal: PADDING,
    pointerEvents: 'box-none',
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  strip: { overflow: 'hidden', opacity: 1, transform: [{ translateY: 0 }] },
  hidden: { opacity: 0, height: 0, marginTop: 0, transform: [{ translateY: 100 }] },
  cards: { position: 'absolute', top: 0, start: 0, end: 0 },
  row: { paddingHorizontal: PADDING },
  more: { flexDirection: 'row', marginVertical: 'auto', marginStart: 12 },
});
