import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { stepProps, type Direction } from '@/components/ui/stepProps';
import { colors } from '@/theme/palette';

interface SliderProps {
  label: string;
  /** How much of the frame the first picture has, in percent. */
  share: number;
  onStep: (direction: Direction) => void;
}

const SLIDER_SIZE = 40;
/** A finger finds the line beside the knob as well, from the upper edge to the lower. */
export const HANDLE_WIDTH = 44;
const KEYS: Record<string, Direction> = { ArrowRight: 1, ArrowLeft: -1 };

/** The line with its knob. */
export function Slider({ label, share, onStep }: SliderProps) {
  return (
    <View
      {...stepProps({ keys: KEYS, onStep })}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={share}
      style={styles.handle}
    >
      <View style={styles.line} />
      <View style={styles.knob}>
        <Icon name="chevron-left" size={14} color={colors.gray1000} />
        <Icon name="chevron-right" size={14} color={colors.gray1000} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  handle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 2, backgroundColor: '#F5F6FA' },
  knob: {
    width: SLIDER_SIZE,
    height: SLIDER_SIZE,
    borderRadius: SLIDER_SIZE / 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F6FA',
  },
});
