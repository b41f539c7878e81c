import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/ui/Image';
import { Typography } from '@/components/ui/Typography';
import { LoadingDots } from '@/components/video/LoadingDots';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { hexToRgba } from '@/utils/hexToRgba';

/** Covers the screen while the shop looks a code up; behind it the photo that the code was on. */
export function CameraSearchingView({ imageUri }: { imageUri?: string }) {
  const { t } = useTranslation();
  return (
    <View style={StyleSheet.absoluteFill}>
      {imageUri ? (
        <Image source={{ uri: imageUri }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      ) : null}
      <View accessibilityLiveRegion="polite" style={[StyleSheet.absoluteFill, styles.veil]}>
        <Typography textAlign="center" color={colors.white}>
          {t('search_filter:searching_image')}
        </Typography>
        <LoadingDots color={colors.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
    backgroundColor: hexToRgba(colors.black, 0.6),
  },
});
