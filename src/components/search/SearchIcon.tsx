import { searchIcon } from '@/components/assets/firstIcons';
import { Icon, type IconProps } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useTheme } from '@/theme/theme';

/** Opens the search screen from a header. */
export function SearchIcon({ size = 24, ...props }: IconProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityLabel={t('search_filter:searchbar_placeholder')}
      hitSlop={(44 - size) / 2}
      onPress={() => navigate('SearchProductScreen')}
    >
      <Icon xml={searchIcon} size={size} color={theme.header_icon_color} {...props} />
    </TouchableOpacity>
  );
}
