import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { openDrawer } from '@/routing/navigate';
import { useNavigationData } from '@/services/design/useNavigationData';
import { useTheme } from '@/theme/theme';
import { testProperties } from '@/utils/testProperties';
import { HeaderIcon } from './HeaderIcon';

interface DrawerButtonProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Opens the side menu; nothing in a shop without one. */
export function DrawerButton({ color, style }: DrawerButtonProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const menu = useNavigationData().side_menu;
  if (!menu?.is_enabled) return null;
  return (
    <TouchableOpacity
      {...testProperties('hamburger-button')}
      accessibilityLabel={t('navigation:menu')}
      accessibilityHint={undefined}
      hitSlop={{ top: 10, bottom: 10 }}
      onPress={openDrawer}
      style={[styles.button, style]}
    >
      <HeaderIcon
        url={menu.settings?.drawer_icon}
        name="bars-outline"
        size={24}
        color={color || theme.header_icon_color}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', paddingHorizontal: 16, marginStart: -16 },
});
