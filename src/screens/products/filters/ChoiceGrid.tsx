import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/ui/CheckBox';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTheme } from '@/theme/theme';
import type { FilterChoice, ListFilter } from './types';

type Choices = Pick<ListFilter, 'choices' | 'onChoose'>;

export const CheckList = ({ choices, onChoose }: Choices) => (
  <View style={styles.list}>
    {choices.map(({ id, label, count, isChosen }) => (
      <CheckBox
        key={id}
        checked={isChosen}
        title={count === undefined ? label : `${label} (${count})`}
        onPress={() => onChoose(id)}
        style={styles.row}
      />
    ))}
  </View>
);

const MIXED = ['#e4572e', '#f3a712', '#76b041', '#2e86ab', '#7d4e9f'] as const;

/** Its thin line shows white on white, and colours that only the shop knows by that name. */
function Swatch({ color, isChosen }: Pick<FilterChoice, 'color' | 'isChosen'>) {
  const { theme } = useTheme();
  return (
    <View style={[styles.ring, isChosen && { borderColor: theme.button_background_color }]}>
      <View style={[styles.swatch, { borderColor: theme.divide_color, backgroundColor: color }]}>
        {color === 'multicolor' && (
          <LinearGradient colors={MIXED} style={StyleSheet.absoluteFill} />
        )}
      </View>
    </View>
  );
}

export const SwatchGrid = ({ choices, onChoose }: Choices) => (
  <View style={styles.grid}>
    {choices.map(({ id, label, color, isChosen }) => (
      <TouchableOpacity
        key={id}
        accessibilityRole="checkbox"
        aria-checked={isChosen}
        aria-label={label}
        onPress={() => onChoose(id)}
        style={styles.fifth}
      >
        <Swatch color={color} isChosen={isChosen} />
        <Typography fontSize={12} numberOfLines={1} colorVariant="secondary">
          {label}
        </Typography>
      </TouchableOpacity>
    ))}
  </View>
);

export function SizeGrid({ choices, onChoose }: Choices) {
  const { theme } = useTheme();
  return (
    <View style={styles.grid}>
      {choices.map(({ id, label, isChosen }) => (
        <View key={id} style={styles.quarter}>
          <TouchableOpacity
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            aria-label={label}
            onPress={() => onChoose(id)}
            style={[
              styles.size,
              { borderColor: isChosen ? theme.button_background_color : theme.divide_color },
            ]}
          >
            <Typography numberOfLines={1} fontWeight={isChosen ? 600 : 400}>
              {label}
            </Typography>
          </TouchableOpacity>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4 },
  row: { minHeight: 40, justifyContent: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginHorizontal: -6 },
  fifth: { width: '20%', minHeight: 44, alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  quarter: { width: '25%', paddingHorizontal: 6 },
  size: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 8,
  },
  ring: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 17,
    borderColor: 'transparent',
  },
  swatch: { width: 28, height: 28, borderRadius: 14, borderWidth: 1, overflow: 'hidden' },
});
