import { Slider } from '@miblanchard/react-native-slider';
import { StyleSheet, View } from 'react-native';
import { loyaltyDecreaseIcon, loyaltyIncreaseIcon } from '@/components/loyalty/icons';
import { SliderThumb, THUMB_SIZE } from '@/components/ui/SliderThumb';
import { beginAt } from '@/components/ui/sliderTrack';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { shadowStyles } from '@/theme/shadowStyles';

interface PointsSliderProps {
  first: number;
  last: number;
  step: number;
  value: number;
  /** What the value means, for screen readers. */
  valueText: string;
  disabled: boolean;
  onChange: (value: number) => void;
}

/** Steps from the first to the last value, by buttons or by the thumb between them. */
export function PointsSlider({
  first,
  last,
  step,
  value,
  valueText,
  disabled,
  onChange,
}: PointsSliderProps) {
  const { t } = useTranslation();
  const isLocked = disabled || last <= first;
  const move = (next: number) => {
    if (next !== value && next >= first && next <= last) onChange(next);
  };
  const renderButton = (direction: 1 | -1) => {
    const isUp = direction > 0;
    const isOff = isLocked || value === (isUp ? last : first);
    return (
      <TouchableOpacity
        disabled={isOff}
        accessibilityLabel={isUp ? t('storefront:more_points') : t('storefront:fewer_points')}
        onPress={() => move(value + direction * step)}
        style={[styles.button, isOff && styles.off]}
      >
        <SvgText xml={isUp ? loyaltyIncreaseIcon : loyaltyDecreaseIcon} />
      </TouchableOpacity>
    );
  };

  return (
    <View style={[styles.bar, shadowStyles.boxShadow_1]}>
      {renderButton(-1)}
      <View style={[styles.slider, isLocked && styles.off]}>
        <Slider
          value={[value]}
          minimumValue={first}
          // a locked one still has a length
          maximumValue={Math.max(last, first + 1)}
          step={step || 1}
          disabled={isLocked}
          onValueChange={([next = value]) => move(next)}
          renderThumbComponent={() => (
            <SliderThumb
              label={t('integrations:redeem')}
              min={first}
              max={last}
              value={value}
              valueText={valueText}
              disabled={isLocked}
              onStep={(direction) => move(value + direction * step)}
            />
          )}
          thumbTouchSize={{ width: 44, height: 44 }}
          trackStyle={styles.track}
          minimumTrackStyle={beginAt(THUMB_SIZE)}
          minimumTrackTintColor="#303030"
          maximumTrackTintColor="#8A8A8A"
        />
      </View>
      {renderButton(1)}
    </View>
  );
}

// white in a dark theme, too: the icons have a colour of their own
const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray300,
    backgroundColor: colors.white,
  },
  button: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  slider: {
    flex: 1,
    paddingHorizontal: 12,
    borderStartWidth: 1,
    borderEndWidth: 1,
    borderColor: colors.gray300,
  },
  track: { height: 2, borderRadius: 2 },
  off: { opacity: 0.4 },
});
