import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useBranding } from '@/theme/theme';
import { Image } from './Image';
import { Typography } from './Typography';

interface AppTitleProps {
  numberOfLines?: number;
  /** Wins over the logo size of the branding. */
  imageStyle?: StyleProp<ViewStyle>;
}

/** The shop's name or logo, as the merchant chose. */
export function AppTitle({ numberOfLines, imageStyle }: AppTitleProps) {
  const { app_name_mode, app_name, app_name_color, app_name_logo_src, ...branding } =
    useBranding().branding;
  const logo = { width: branding.app_logo_width || 120, height: branding.app_logo_height || 24 };
  return (
    <View>
      {app_name_mode === 'text' ? (
        <Typography
          fontSize={16}
          fontWeight={500}
          color={app_name_color}
          numberOfLines={numberOfLines || 1}
        >
          {app_name}
        </Typography>
      ) : app_name_mode === 'logo' && app_name_logo_src ? (
        <Image
          source={app_name_logo_src}
          alt={app_name}
          resizeMode="contain"
          showSkeleton={false}
          style={[logo, imageStyle]}
        />
      ) : null}
    </View>
  );
}
