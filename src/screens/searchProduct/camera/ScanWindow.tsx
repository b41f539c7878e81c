import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { hexToRgba } from '@/utils/hexToRgba';

const BAND = 200;

/** Leaves a bright band across the camera's picture, and marks in it where the code belongs. */
export function ScanWindow() {
  const { t } = useTranslation();
  const height = (useWindowDimensions().height - BAND) / 2;
  const veil = [
    styles.veil,
    { height, animationName: { from: { height: 0 }, to: { height } }, animationDuration: 300 },
  ];
  return (
    <View style={styles.window}>
      <Animated.View style={[veil, styles.text]}>
        <Typography textAlign="center" maxFontSizeMultiplier={1.4} color={colors.white}>
          {t('search_filter:scan_barcode_to_search')}
        </Typography>
      </Animated.View>
      <View style={styles.band}>
        <View style={styles.frame}>
          <View style={[styles.corner, styles.top, styles.start]} />
          <View style={[styles.corner, styles.top, styles.end]} />
          <View style={[styles.corner, styles.bottom, styles.start]} />
          <View style={[styles.corner, styles.bottom, styles.end]} />
        </View>
      </View>
      <Animated.View style={veil} />
    </View>
  );
}

const LINE = 3;
const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', pointerEvents: 'none' },
  veil: { overflow: 'hidden', backgroundColor: hexToRgba(colors.black, 0.6) },
  text: { justifyContent: 'flex-end', paddingBottom: 24, paddingHorizontal: 24 },
  band: { height: BAND, alignItems: 'center', justifyContent: 'center' },
  frame: { width: '70%', maxWidth: 320, height: 100 },
  corner: { position: 'absolute', width: 24, height: 24, borderColor: colors.white },
  top: { top: 0, borderTopWidth: LINE },
  bottom: { bottom: 0, borderBottomWidth: LINE },
  start: { start: 0, borderStartWidth: LINE },
  end: { end: 0, borderEndWidth: LINE },
});
