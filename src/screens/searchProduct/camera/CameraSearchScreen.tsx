import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { flashOffIcon, flashOnIcon } from '@/components/assets/icons';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { useCameraPermission } from '@/components/permission/useCameraPermission';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { BarcodeCamera } from '@/platform/camera';
import { colors } from '@/theme/palette';
import { hexToRgba } from '@/utils/hexToRgba';
import { CameraSearchingView } from './CameraSearchingView';
import { ScanWindow } from './ScanWindow';
import { useBarcodeSearch } from './useBarcodeSearch';

const galleryIcon =
  '<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.6" stroke-linejoin="round"><path d="M4 5h16v14H4zM4 16l5-5 4 4 3-3 4 4"/><path d="M15.500 9h.01" stroke-linecap="round" stroke-width="2.500"/></svg>';

/** Finds a product by the barcode that the camera is held at, or by a photo of it. */
export function CameraSearchScreen() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [hasLight, setLight] = useState(false);
  const status = useCameraPermission({
    titlePermission: t('search_filter:denied_ask_for_camera_access'),
  });
  const { picture, isSearching, isScanning, takeCode, pickPicture } = useBarcodeSearch();

  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar style="light" />}
      {!status && <ActivityIndicator size="large" color={colors.white} style={styles.wait} />}
      {status === 'granted' && isScanning && (
        <BarcodeCamera hasLight={hasLight} onCode={takeCode} />
      )}
      {isSearching ? (
        <CameraSearchingView imageUri={picture} />
      ) : (
        <>
          <ScanWindow />
          <TouchableOpacity
            aria-label={t('zudovod:select_from_library')}
            hitSlop={2}
            onPress={pickPicture}
            style={[styles.gallery, { bottom: (bottom ? bottom + 16 : 24) + 8 }]}
          >
            <Icon xml={galleryIcon} size={20} color={colors.white} />
          </TouchableOpacity>
        </>
      )}
      <HStack style={[styles.header, { top: top ? top + 16 : 24 }]}>
        <HeaderBackButton alwayShow icon={{ name: 'arrow-left-outline' }} color={colors.white} />
        <TouchableOpacity
          accessibilityRole="switch"
          aria-checked={hasLight}
          aria-label={t('search_filter:light')}
          hitSlop={10}
          onPress={() => setLight(!hasLight)}
          style={styles.light}
        >
          <Icon xml={hasLight ? flashOnIcon : flashOffIcon} size={24} color={colors.white} />
          <Typography fontWeight={500} color={colors.white}>
            {hasLight ? t('search_filter:light_on') : t('search_filter:light_off')}
          </Typography>
        </TouchableOpacity>
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  wait: StyleSheet.absoluteFill,
  header: { position: 'absolute', start: 24, end: 24, justifyContent: 'space-between' },
  light: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  gallery: {
    position: 'absolute',
    start: 16,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(colors.black, 0.4),
  },
});
