import { memo, use } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Image, type ImageProps } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { navigateInApp, parseLink } from '@/routing/designLinks';
import type { DesignSettings } from '@/stores/branding';
import {
  parseBorderRadius,
  parseDimensionValue,
  parseRatio,
  parseStyleSetting,
} from '@/theme/parseStyleSetting';
import { BlockDataContext } from './blockData';
import { CampaignView } from './CampaignView';

export interface ImageElementProps extends Omit<ImageProps, 'source' | 'style'> {
  settings?: DesignSettings;
  /** Read out for the picture, and the title of the screen that its link opens. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** Shown in place of the picture that the design holds. */
  image_url?: ImageProps['source'];
  /** Width of the space that the picture stands in; percentages refer to it. */
  widthContainer?: number;
  onPress?: () => void;
  onLayoutChange?: (event: LayoutChangeEvent) => void;
}

/** A share of the picture's width. Where that is open, the platform works it out. */
export function pictureRadius({ border_radius, width }: DesignSettings, container?: number) {
  const size = parseDimensionValue(width, container);
  return typeof size !== 'number' && /^[\d.]+%$/.test(String(border_radius))
    ? (border_radius as `${number}%`)
    : parseBorderRadius(border_radius, Number(size) || 0);
}

function frameStyle(settings: DesignSettings, widthContainer?: number): ViewStyle {
  return {
    ...parseStyleSetting(settings),
    width: parseDimensionValue(settings.width, widthContainer) ?? '100%',
    height: settings.auto_resize ? undefined : parseDimensionValue(settings.height),
    aspectRatio: settings.auto_resize ? undefined : settings.ratio || undefined,
    borderRadius: pictureRadius(settings, widthContainer),
    ...(settings.border_color && {
      borderColor: settings.border_color,
      borderWidth: Number(settings.border_width) || 1,
    }),
  };
}

/** A picture in the look that the design gives it; a press follows its link. */
export const ImageElement = memo(function ImageElement({
  settings = {},
  title,
  style,
  image_url,
  widthContainer,
  onPress,
  onLayoutChange,
  ...picture
}: ImageElementProps) {
  const { t } = useTranslation();
  const block = use(BlockDataContext);
  const campaignId = block?.parentBlockSettings.campaign_id;
  const link = parseLink(settings.redirect_to);
  const frame = { ...frameStyle(settings, widthContainer), ...StyleSheet.flatten(style) };
  const isSized = Boolean(frame.height ?? frame.aspectRatio ?? frame.flex);

  const content = (
    <>
      <Image
        source={image_url || settings.image_url}
        // a design may leave the height open: then the picture's own proportions count
        autoResizeImage={settings.auto_resize || !isSized}
        ratioBackup={parseRatio(settings.ratio)}
        resizeMode={settings.image_adjustment || undefined}
        isLoading={Boolean(settings.loading)}
        alt={title}
        style={settings.auto_resize || !isSized ? styles.wide : styles.filling}
        {...picture}
      />
      {block && campaignId ? <CampaignView campaignId={campaignId} block={block} /> : null}
    </>
  );
  if (!link && !onPress)
    return (
      <View style={frame} onLayout={onLayoutChange}>
        {content}
      </View>
    );

  // A banner's words often stand in the heading beside it.
  const heading = block?.parentBlockElements.block_heading?.elements?.title?.settings?.value;
  const press = () => {
    if (link) navigateInApp({ ...link, params: { title: title ?? '' } });
    onPress?.();
  };
  return (
    <TouchableOpacity
      accessibilityLabel={t(title || heading || 'home:button_primary')}
      style={frame}
      onLayout={onLayoutChange}
      onPress={press}
    >
      {content}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  wide: { width: '100%' },
  filling: { width: '100%', height: '100%' },
});
