import { StyleSheet } from 'react-native';
import { listImageSocial } from '@/components/core/blocks/social/logos';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { openAddress } from '@/platform/openAddress';
import { parseBorderRadius } from '@/theme/parseStyleSetting';

const tiktok = listImageSocial.get('tiktok');

/** In the place of a video that TikTok did not hand out: there it may still play. */
export const TikTokLink = ({ address }: { address: string }) => (
  <TouchableOpacity
    accessibilityRole="link"
    accessibilityLabel={tiktok?.name}
    onPress={() => void openAddress(address)}
    style={[styles.box, { borderRadius: parseBorderRadius() }]}
  >
    <SvgText xml={tiktok?.xml} width={64} height={64} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: {
    aspectRatio: 4 / 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#161823',
  },
});
