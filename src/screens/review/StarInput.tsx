import { StyleSheet, View } from 'react-native';
import { Ratings } from '@/components/ui/Ratings';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';

interface StarInputProps {
  value: number;
  onChange: (value: number) => void;
}

/** Five stars to press; one is the least. */
export function StarInput({ value, onChange }: StarInputProps) {
  const { t } = useTranslation();
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={t('integrations:rating')}
      style={styles.row}
    >
      <View aria-hidden>
        <Ratings rating={value} inActiveColor="#F1F2F3" />
      </View>
      <View style={[StyleSheet.absoluteFill, styles.areas]}>
        {[1, 2, 3, 4, 5].map((stars) => (
          <TouchableOpacity
            key={stars}
            accessibilityRole="radio"
            aria-checked={stars === value}
            accessibilityLabel={`${stars} / 5`}
            hitSlop={SLOP}
            onPress={() => onChange(stars)}
            style={styles.area}
          />
        ))}
      </View>
    </View>
  );
}

const SLOP = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  // the stars themselves fill three quarters of their squares
  row: { width: 190, alignSelf: 'center' },
  areas: { flexDirection: 'row' },
  area: { flex: 1 },
});
