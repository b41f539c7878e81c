import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { useCreateReviewStore, type ReviewPhoto } from './createReviewStore';
import { refreshingIcon } from './icons';

interface ReviewImageItemProps {
  image: ReviewPhoto;
  /** What a screen reader calls it. */
  label: string;
  onImagePress: () => void;
  onRetry: () => void;
}

/** A chosen photo: on its way to the server, there, or to be sent again. */
export function ReviewImageItem({ image, label, onImagePress, onRetry }: ReviewImageItemProps) {
  const { t } = useTranslation();
  const { id, path, url, hasFailed = false } = image;
  return (
    <View style={[styles.tile, hasFailed && styles.failed]}>
      {path ? (
        <TouchableOpacity accessibilityLabel={label} onPress={onImagePress}>
          <Image source={path} showSkeleton={false} style={styles.picture} />
        </TouchableOpacity>
      ) : null}
      {hasFailed ? (
        <TouchableOpacity
          accessibilityLabel={t('integrations:upload_again')}
          onPress={onRetry}
          style={[styles.middle, styles.retry]}
        >
          <Icon xml={refreshingIcon} size={24} />
        </TouchableOpacity>
      ) : !url ? (
        <View style={[StyleSheet.absoluteFill, styles.middle, styles.quiet]}>
          <ActivityIndicator size={24} color={colors.white} />
        </View>
      ) : null}
      <TouchableOpacity
        accessibilityLabel={t('integrations:remove_photo')}
        hitSlop={{ top: 4, right: 4, bottom: 12, left: 12 }}
        onPress={() => useCreateReviewStore.getState().removeImage(id)}
        style={styles.remove}
      >
        <Icon name="close-outline" size={20} color={colors.white} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 80, height: 80, borderRadius: 4, overflow: 'hidden' },
  failed: { borderWidth: 1, borderColor: colors.red700 },
  picture: { width: 80, height: 80 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  quiet: { pointerEvents: 'none', backgroundColor: 'rgba(32, 34, 35, 0.3)' },
  // leaves the corner to the button that removes the photo
  retry: {
    position: 'absolute',
    start: 17,
    top: 28,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  remove: {
    position: 'absolute',
    top: 4,
    end: 4,
    borderRadius: 2,
    backgroundColor: 'rgba(32, 34, 35, 0.6)',
  },
});
