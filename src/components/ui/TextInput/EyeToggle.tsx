import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { eyePasswordIcon } from '@/components/assets/icons';
import { useTheme } from '@/theme/theme';
import { Icon } from '../Icon';
import { TouchableOpacity } from '../TouchableOpacity';

interface EyeToggleProps {
  isShown: boolean;
  label?: string;
  onPress: () => void;
}

const SLIDE = { transitionProperty: 'height', transitionDuration: 300 } as const;

/** Shows and hides a password; the eye is struck through while the text can be read. */
export function EyeToggle({ isShown, label, onPress }: EyeToggleProps) {
  const { theme } = useTheme();
  return (
    <TouchableOpacity
      hitSlop={12}
      accessibilityRole="switch"
      aria-checked={isShown}
      aria-label={label}
      onPress={onPress}
    >
      <Icon xml={eyePasswordIcon} size={20} color={theme.icon_color} />
      <View style={styles.slash}>
        <Animated.View
          style={[
            SLIDE,
            styles.line,
            { borderRightColor: theme.icon_color, backgroundColor: theme.background },
            { height: isShown ? 20 : 0 },
          ]}
        />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  slash: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 20,
    height: 20,
    alignItems: 'center',
    pointerEvents: 'none',
    transform: [{ rotate: '-45deg' }],
  },
  line: { width: 2, borderRightWidth: 1 },
});
