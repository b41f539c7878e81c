import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';
import { useDeliveryPickupStore } from './deliveryPickupStore';

interface ChoiceCardProps {
  isChosen: boolean;
  onChoose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One of several cards in a radio group. */
export function ChoiceCard({ isChosen, onChoose, style, children }: ChoiceCardProps) {
  const { theme } = useTheme();
  const [isHeld] = useDeliveryPickupStore((state) => state.isHeld);
  const accent = theme.button_background_color || theme.text;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={isHeld}
      onPress={isChosen ? () => {} : onChoose}
      style={[
        styles.card,
        { borderColor: theme.divide_color },
        isChosen && { borderColor: accent, backgroundColor: hexToRgba(accent, 0.05) },
        isHeld && styles.held,
        style,
      ]}
    >
      {children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 44, padding: 12, borderWidth: 1, borderRadius: 8 },
  held: { opacity: 0.5 },
});
