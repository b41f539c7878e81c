import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Indicator } from '@/components/review/Indicator';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { ImageViewer } from '@/components/ui/ImageViewer';
import { ScrollView } from '@/components/ui/ScrollView';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { cameraIcon } from './icons';
import { OptionImageModal } from './OptionImageModal';
import { ReviewImageItem } from './ReviewImageItem';
import { MOST_PHOTOS, useReviewPhotos } from './useReviewPhotos';

/** The photos of the review, and the way to add some. */
export function PhotoPicker() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { images, upload, take, pick } = useReviewPhotos();
  const sheet = useRef<BottomSheetRef>(null);
  const [opened, setOpened] = useState<number>();
  const choose = () => {
    Keyboard.dismiss();
    sheet.current?.show();
  };
  const addPhoto = t('integrations:button_add_photo');
  const labelOf = (index: number) => t('product:photo_number', { number: index + 1 });
  return (
    <>
      {images.length === 0 ? (
        <Button
          variant="outline"
          title={addPhoto}
          icon={(color) => <Icon xml={cameraIcon} size={18} color={color} />}
          onPress={choose}
          style={styles.first}
        />
      ) : (
        <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.photos}>
          {images.map((image, index) => (
            <ReviewImageItem
              key={image.id}
              image={image}
              label={labelOf(index)}
              onImagePress={() => setOpened(index)}
              onRetry={() => upload(image)}
            />
          ))}
          {images.length < MOST_PHOTOS && images.every(({ path }) => path) ? (
            <TouchableOpacity
              accessibilityLabel={`${addPhoto}, ${images.length}/${MOST_PHOTOS}`}
              onPress={choose}
              style={[styles.add, { borderColor: theme.tertiary_text_color }]}
            >
              <Icon xml={cameraIcon} size={24} color={theme.tertiary_text_color} />
              <Typography fontSize={16} colorVariant="tertiary">
                {images.length}/{MOST_PHOTOS}
              </Typography>
            </TouchableOpacity>
          ) : null}
        </ScrollView>
      )}
      <ImageViewer
        images={images.map(({ path }) => path)}
        index={opened}
        visible={opened !== undefined}
        onClose={() => setOpened(undefined)}
        footer={(index) => (
          <Indicator imagesLength={images.length} imageIndex={index} style={styles.dots} />
        )}
      />
      <OptionImageModal modalRef={sheet} onTakePhoto={take} onChooseFromLibrary={pick} />
    </>
  );
}

const styles = StyleSheet.create({
  first: { alignSelf: 'center' },
  // runs to both edges of the screen
  strip: { marginHorizontal: -16, flexGrow: 0 },
  photos: { paddingHorizontal: 16, gap: 8 },
  add: {
    width: 80,
    height: 80,
    borderRadius: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dots: { marginBottom: 40 },
});
