import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { closeCircleIcon } from '@/components/assets/firstIcons';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { Photo } from '@/platform/photos';
import { colors } from '@/theme/palette';

interface ChatPhotoProps {
  photo?: Photo;
  state: 'coming' | 'uploading' | 'ready' | 'failed';
  onRetry: () => void;
  onRemove: () => void;
}

/** The photo that goes along with the question, and how far it has come. */
export function ChatPhoto({ photo, state, onRetry, onRemove }: ChatPhotoProps) {
  const { t } = useTranslation();
  return (
    <HStack gap={12} style={styles.row}>
      <View style={styles.picture}>
        {photo && <Image source={photo.path} style={styles.picture} />}
        {(state === 'coming' || state === 'uploading') && (
          <View style={[styles.picture, styles.veil]}>
            <ActivityIndicator size="small" color={colors.white} />
          </View>
        )}
        {state !== 'uploading' && (
          <TouchableOpacity
            accessibilityLabel={t('integrations:chat_remove_photo')}
            hitSlop={11}
            onPress={onRemove}
            style={styles.remove}
          >
            <Icon xml={closeCircleIcon} size={22} color={colors.gray1000} />
          </TouchableOpacity>
        )}
      </View>
      {state === 'failed' && (
        <View style={styles.failure}>
          <Typography fontSize={12} color={colors.red700} accessibilityRole="alert">
            {t('integrations:chat_photo_failed')}
          </Typography>
          <Button
            variant="plain"
            title={t('common:button_try_again')}
            textColor={colors.black}
            onPress={onRetry}
          />
        </View>
      )}
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { padding: 12, paddingBottom: 0 },
  picture: { width: 64, height: 64, borderRadius: 8 },
  veil: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  remove: {
    position: 'absolute',
    top: -6,
    end: -6,
    borderRadius: 11,
    backgroundColor: colors.white,
  },
  failure: { flex: 1, gap: 8 },
});
