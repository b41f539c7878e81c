import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageElement } from '@/components/core/engine/ImageElement';
import type { ElementProps } from '@/components/core/engine/registry';
import type { DesignElement } from '@/stores/branding';
import ImageSlider from './ImageSlider';
import { imagesOf } from './imagesOf';

/** The picture takes the place that the page has for it. */
const Cell = ({ image }: { image: DesignElement }) => (
  <View style={styles.cell}>
    <ImageElement
      settings={{
        ...image.settings,
        width: '100%',
        height: '100%',
        ratio: undefined,
        auto_resize: false,
      }}
    />
  </View>
);

/** Pages of three pictures each: a tall one, and two beside it. A last page with fewer is as high. */
export default function AdvancedImage({ settings = {}, elements }: ElementProps) {
  const pages = useMemo(() => {
    const images = imagesOf(settings);
    const count = Math.ceil(images.length / 3);
    return Array.from({ length: count }, (_, page) => images.slice(3 * page, 3 * page + 3));
  }, [settings]);

  const gap = Number(settings.gap ?? 4) || 0;
  const renderItem = useCallback(
    ([first, ...others]: DesignElement[]) => (
      <View style={[styles.page, { gap }]}>
        {first && <Cell image={first} />}
        {others.length > 0 && (
          <View style={[styles.cell, { gap }]}>
            {others.map((image, place) => (
              <Cell key={place} image={image} />
            ))}
          </View>
        )}
      </View>
    ),
    [gap],
  );

  const square = useMemo(() => ({ ...settings, border_radius: 0 }), [settings]);
  return (
    <ImageSlider
      settings={square}
      elements={elements}
      data={pages}
      renderItem={renderItem}
      minLength={3}
    />
  );
}

const styles = StyleSheet.create({
  // the tall picture is half as wide as the page, and 2 to 3
  page: { flexDirection: 'row', aspectRatio: 4 / 3 },
  cell: { flex: 1 },
});
