import { muteIcon, unmuteIcon } from '@/components/assets/icons';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { pill } from './pill';

interface MuteButtonProps {
  muted?: boolean;
  color?: string;
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Turns the sound of a video on and off. */
export function MuteButton({
  muted = true,
  color = colors.white,
  onToggle,
  style,
}: MuteButtonProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      aria-label={t(muted ? 'product:video_sound_on' : 'product:video_sound_off')}
      hitSlop={5}
      onPress={onToggle}
      style={[pill, style]}
    >
      <Icon xml={muted ? muteIcon : unmuteIcon} size={18} color={color} />
    </TouchableOpacity>
  );
}
