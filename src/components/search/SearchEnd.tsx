import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { microPhoneIcon, scanIcon } from '@/components/assets/firstIcons';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Separator } from '@/components/ui/Separator';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { speech } from '@/platform/speech';
import { navigate } from '@/routing/navigate';
import { isPluginOn, useShopInfoStore } from '@/stores/shopInfo';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';

interface SearchEndProps {
  /** Of the field. */
  text: string;
  onClear: () => void;
  onSpeak: () => void;
}

const SLOP = { top: 12, bottom: 12, left: 12, right: 12 };

/** What stands at the end of a search field: a way to empty it, or the other ways to fill it. */
export function SearchEnd({ text, onClear, onSpeak }: SearchEndProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { shopInfo } = useShopInfoStore();
  const canSpeak = isPluginOn(shopInfo, 'search_by_voice') && speech.isSupported;
  const canScan = isPluginOn(shopInfo, 'search_by_barcode');

  if (text)
    return (
      <Animated.View entering={FadeIn}>
        <TouchableOpacity
          aria-label={t('search_filter:clear_text')}
          hitSlop={SLOP}
          onPress={onClear}
          style={styles.clear}
        >
          <Icon name="close" size={12} color={colors.white} />
        </TouchableOpacity>
      </Animated.View>
    );
  return (
    <HStack gap={12}>
      {canSpeak && (
        <TouchableOpacity
          aria-label={t('search_filter:speak_to_microphone')}
          hitSlop={SLOP}
          onPress={onSpeak}
        >
          <Icon xml={microPhoneIcon} size={20} color={theme.search_text_color} />
        </TouchableOpacity>
      )}
      {canSpeak && canScan && <Separator vertical height={21} />}
      {canScan && (
        <TouchableOpacity
          aria-label={t('search_filter:scan_barcode')}
          hitSlop={SLOP}
          onPress={() => navigate('CameraSearchScreen')}
        >
          <Icon xml={scanIcon} size={20} color={theme.search_text_color} />
        </TouchableOpacity>
      )}
    </HStack>
  );
}

const styles = StyleSheet.create({
  clear: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(colors.gray700, 0.4),
  },
});
