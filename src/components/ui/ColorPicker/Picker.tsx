import { useState } from 'react';
import { StyleSheet } from 'react-native';
import ColorPicker, { colorKit, HueSlider, OpacitySlider, Panel1 } from 'reanimated-color-picker';
import { colors } from '@/theme/palette';
import { HStack } from '../HStack';
import type { ColorPickerProps } from '.';
import { HexField } from './HexField';

export default function Picker({ value, onComplete }: ColorPickerProps) {
  const color = colorKit.getFormat(value) ? value : colors.white;
  /** The colour under the finger. */
  const [passing, setPassing] = useState<string>();
  return (
    <ColorPicker
      value={color}
      onChangeJS={({ hex }) => setPassing(hex)}
      onCompleteJS={({ hex }) => {
        setPassing(undefined);
        onComplete(hex);
      }}
      boundedThumb
      thumbColor={colors.white}
      thumbSize={32}
      sliderThickness={40}
    >
      <HStack gap={8} style={styles.row}>
        <Panel1 style={styles.panel} />
        <HueSlider vertical thumbShape="circle" style={[styles.slider, styles.hue]} />
        <OpacitySlider vertical thumbShape="ring" style={styles.slider} />
      </HStack>
      <HexField value={passing ?? colorKit.HEX(color)} onEnter={onComplete} />
    </ColorPicker>
  );
}

const styles = StyleSheet.create({
  row: { height: 200 },
  panel: { flex: 1, height: '100%', borderRadius: 8, borderWidth: 0 },
  slider: { height: '100%' },
  hue: { borderRadius: 120 },
});
