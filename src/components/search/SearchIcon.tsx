import { searchIcon } from '@/components/assets/firstIcons';
import { Icon, type IconProps } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useTheme } from '@/theme/theme';

/** Opens the search screen from a header. */
export function SearchIcon(props: IconProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityLabel={t('search_filter:searchbar_placeholder')}
      hitSlop={10}
      onPress={() => navigate('SearchProductScreen')}
    >
      <Icon xml={searchIcon} size={24} color={theme.header_icon_color} {...props} />
    </TouchableOpacity>
  );
}
