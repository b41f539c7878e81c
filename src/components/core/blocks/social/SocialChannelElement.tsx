import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHideEmpty } from '@/components/core/blocks/shared/useHideEmpty';
import type { ElementProps } from '@/components/core/engine/registry';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { openAddress } from '@/platform/openAddress';
import { openInAppBrowser } from '@/platform/openInAppBrowser';
import type { DesignElement, DesignSettings } from '@/stores/branding';
import { toastNoApp } from '@/stores/toastNoApp';
import { parseDimensionValue, parseRatio } from '@/theme/parseStyleSetting';
import { listImageSocial, otherLogo } from './logos';

/** The network's own app takes its addresses where it is there. */
async function follow(address: string) {
  if ((await openAddress(address)) || (await openInAppBrowser(address))) return;
  toastNoApp();
}

/** The merchant's pages on social networks, side by side. */
export default function SocialChannelElement({ settings = {} }: ElementProps) {
  const { socials } = settings;
  const channels = useMemo(
    () =>
      (Array.isArray(socials) ? (socials as (DesignElement | undefined)[]) : [])
        .map((channel) => channel?.settings)
        .filter(
          (channel): channel is DesignSettings =>
            channel?.visibility === true && Boolean(channel.redirect_to),
        ),
    [socials],
  );
  useHideEmpty(channels.length === 0);

  const box = {
    width: parseDimensionValue(settings.width) ?? 40,
    aspectRatio: parseRatio(settings.ratio),
  };
  // fingers need 44 points
  const hitSlop = Math.max(0, Math.ceil((44 - (Number(box.width) || 44)) / 2));
  return (
    <View style={[styles.row, { gap: Number(settings.gap) || 16 }]}>
      {channels.map(({ type, redirect_to }, place) => {
        const network = listImageSocial.get(String(type).toLowerCase());
        return (
          <TouchableOpacity
            key={place}
            accessibilityRole="link"
            accessibilityLabel={network?.name ?? String(type ?? redirect_to)}
            hitSlop={hitSlop}
            onPress={() => void follow(redirect_to)}
            style={box}
          >
            <SvgText xml={network?.xml ?? otherLogo} width="100%" height="100%" />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
});
