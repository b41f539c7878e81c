import { StyleSheet, View } from 'react-native';
import { SlidingDotCarousel } from '@/components/pager/SlidingDotCarousel';
import { FlatList } from '@/components/ui/FlatList';
import { Image, type ImageProps } from '@/components/ui/Image';
import type { Product, ProductPicture } from '@/services/products/types';
import { colors } from '@/theme/palette';
import { useAutoSlide } from './useAutoSlide';

interface ProductPicturesProps {
  product?: Product;
  isActive: boolean;
  width: number;
  height: number;
  resizeMode: string;
  /** They can be swiped; otherwise a press on them is for what holds them. */
  isSwiped: boolean;
  /** How far above the lower edge the dots stand; without it there are none. */
  dotsAt?: number;
}

const NONE: Partial<ProductPicture>[] = [{}];
const keyOf = (_picture: unknown, index: number) => String(index);

/** A product's pictures, which take turns while they are in view. */
export function ProductPictures({
  product,
  isActive,
  width,
  height,
  resizeMode,
  isSwiped,
  dotsAt,
}: ProductPicturesProps) {
  const pictures = product?.images?.nodes.length ? product.images.nodes : NONE;
  const count = pictures.length;
  const { activeIndex, motion } = useAutoSlide<Partial<ProductPicture>>({
    active: isActive,
    length: count,
    width,
  });
  return (
    <View>
      <FlatList
        {...motion}
        horizontal
        pagingEnabled
        bounces={false}
        scrollEnabled={isSwiped && count > 1}
        data={pictures}
        keyExtractor={keyOf}
        initialNumToRender={1}
        // the way back to the first one leads over all others
        windowSize={2 * count + 1}
        getItemLayout={(_data, index) => ({ length: width, offset: index * width, index })}
        extraData={isActive}
        renderItem={({ item, index }) =>
          isActive || index === 0 ? (
            <Image
              source={item.url}
              alt={item.altText ?? product?.title}
              resizeMode={resizeMode as ImageProps['resizeMode']}
              style={{ width, height }}
            />
          ) : (
            <View style={{ width, height }} />
          )
        }
      />
      {dotsAt !== undefined && count > 1 ? (
        <SlidingDotCarousel
          length={count}
          currentIndex={activeIndex}
          maxIndicators={5}
          colorActive={colors.white}
          containerStyle={[styles.dots, { bottom: dotsAt }]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ dots: { zIndex: 1 } });
