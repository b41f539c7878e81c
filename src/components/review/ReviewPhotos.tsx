import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from '@/components/ui/Image';
import { ImageViewer } from '@/components/ui/ImageViewer';
import { ScrollView } from '@/components/ui/ScrollView';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { Indicator } from './Indicator';

/** The photos of a review; a press shows them over the whole screen. */
export function ReviewPhotos({ images }: { images: string[] }) {
  const { t } = useTranslation();
  const [opened, setOpened] = useState<number>();
  return (
    <>
      <ScrollView horizontal contentContainerStyle={styles.strip}>
        {images.map((address, index) => (
          <TouchableOpacity
            key={index}
            accessibilityLabel={t('product:photo_number', { number: index + 1 })}
            onPress={() => setOpened(index)}
          >
            <Image source={address} style={styles.photo} />
          </TouchableOpacity>
        ))}
      </ScrollView>
      <ImageViewer
        images={images}
        index={opened}
        visible={opened !== undefined}
        onClose={() => setOpened(undefined)}
        footer={(index) => (
          <Indicator imagesLength={images.length} imageIndex={index} style={styles.dots} />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 8 },
  photo: { width: 110, height: 110, borderRadius: 4 },
  dots: { marginBottom: 40 },
});
