import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import { useSideMenu } from './useSideMenu';

interface DrawerCloseIconProps {
  size: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The cross that closes the side menu. */
export function DrawerCloseIcon({ size, onPress, style }: DrawerCloseIconProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { settings } = useSideMenu();
  return (
    <TouchableOpacity
      testID="button_close"
      accessibilityLabel={t('navigation:close_menu')}
      hitSlop={Math.max(0, (44 - size) / 2)}
      onPress={onPress}
      style={[styles.icon, style]}
    >
      <Icon name="close-outline" size={size} color={settings.text_color || theme.text} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ icon: { position: 'absolute', zIndex: 1 } });
