import { ActivityIndicator as Spinner, type ActivityIndicatorProps } from 'react-native';
import { useTheme } from '@/theme/theme';

/** The platform's spinner in the merchant's colour. */
export function ActivityIndicator(props: ActivityIndicatorProps) {
  const { theme } = useTheme();
  return <Spinner color={theme.button_background_color} {...props} />;
}
