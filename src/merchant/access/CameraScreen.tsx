import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { useCameraPermission } from '@/components/permission/useCameraPermission';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { BarcodeCamera } from '@/platform/camera';
import { colors } from '@/theme/palette';
import { galleryIcon } from '../icons';
import { HoleView } from './HoleView';
import { useSignInCode } from './useSignInCode';
import { WhereToFindCode } from './WhereToFindCode';

/** Signs a merchant in by the code that the web admin shows, held before the camera or kept as a picture. */
export function CameraScreen() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const status = useCameraPermission({
    titlePermission: t('zudovod:ios_modal_no_camera'),
    isOptional: true,
  });
  const { isWorking, takeCode, pickPicture } = useSignInCode();

  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar style="light" />}
      {status === 'granted' && isFocused && !isWorking && (
        <BarcodeCamera codes="qr" onCode={takeCode} />
      )}
      <HoleView>
        {isWorking || !status ? <ActivityIndicator size={36} color={colors.white} /> : null}
      </HoleView>
      <View style={[styles.below, { paddingBottom: bottom || 24 }]}>
        <Button
          variant="outline"
          textColor={colors.white}
          icon={galleryIcon}
          title={t('zudovod:select_from_library')}
          disabled={isWorking}
          onPress={pickPicture}
          style={styles.gallery}
        />
        <View style={styles.texts}>
          <Typography role="heading" fontSize={20} fontWeight={600} color={colors.white}>
            {t('zudovod:scan_title')}
          </Typography>
          <WhereToFindCode color={colors.white} />
        </View>
      </View>
      <View style={[styles.back, { top: top ? top + 16 : 24 }]}>
        <HeaderBackButton
          alwayShow
          icon={{ name: 'arrow-left-outline', size: 24 }}
          color={colors.white}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  below: { flex: 1, alignItems: 'center', gap: 32, paddingHorizontal: 24 },
  gallery: { borderColor: colors.white, alignSelf: 'center' },
  texts: { alignItems: 'center', gap: 8 },
  back: { position: 'absolute', start: 24 },
});
