import { RefreshControl as PlatformControl, type RefreshControlProps } from 'react-native';
import { useTheme } from '@/theme/theme';

/** Pull to refresh, in the colour of the merchant's buttons. */
export function RefreshControl(props: RefreshControlProps) {
  const { button_background_color: accent } = useTheme().theme;
  return <PlatformControl colors={accent ? [accent] : undefined} tintColor={accent} {...props} />;
}
