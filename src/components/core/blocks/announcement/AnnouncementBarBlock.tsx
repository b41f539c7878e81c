import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { navigateInApp, parseLink } from '@/routing/designLinks';
import { parseBorderRadius, parseStyleSetting } from '@/theme/parseStyleSetting';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { useMarquee } from './useMarquee';

/** One line of news from edge to edge of the screen, which may run across it. */
export default function AnnouncementBarBlock({ settings = {} }: ElementProps) {
  const { theme } = useTheme();
  const { screenSettings } = useBlockData();
  const { isMarquee, motion, measureBar, measureText } = useMarquee(settings.animation);
  const link = parseLink(settings.redirect_to);

  const bleed =
    Number(screenSettings?.body_padding_horizontal) ||
    Number(screenSettings?.block_padding_horizontal) ||
    Number(settings.padding_horizontal) ||
    0;
  const bar = [
    parseStyleSetting(settings),
    styles.bar,
    { borderRadius: parseBorderRadius(settings.border_radius || 0) },
  ];
  const content = (
    <View style={bar} onLayout={measureBar}>
      <Animated.View style={isMarquee && [styles.track, motion]}>
        <Typography
          numberOfLines={isMarquee ? undefined : 2}
          maxFontSizeMultiplier={1.2}
          color={settings.text_color || readableOn(settings.background_color, theme.text)}
          textAlign="center"
          style={!isMarquee && styles.still}
          onLayout={measureText}
        >
          {settings.text || settings.content}
        </Typography>
      </Animated.View>
    </View>
  );
  const frame = [styles.frame, { marginHorizontal: -bleed }];
  if (!link) return <View style={frame}>{content}</View>;
  return (
    <TouchableOpacity accessibilityRole="link" style={frame} onPress={() => navigateInApp(link)}>
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // the block would cut off the keyboard's ring outside of the bar, so it is drawn over its edge
  frame: { outlineOffset: -3 },
  bar: {
    width: '100%',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    zIndex: -1, // below the ring
  },
  // wider than any text: a marquee neither wraps nor ends at the bar's edge
  track: { width: 10_000, alignItems: 'center' },
  still: { paddingHorizontal: 16 },
});
