import { useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance } from 'react-native';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { useLineColor } from '../useLineColor';
import { useSheetKeyboard } from '../TextInput/useSheetKeyboard';

const HEX = /^#?((?:[\da-f]{3,4}){1,2})$/i;

interface HexFieldProps {
  value: string;
  onEnter: (color: string) => void;
}

/** The colour as a text; what is no colour goes back to the last one. */
export function HexField({ value, onEnter }: HexFieldProps) {
  const { theme } = useTheme();
  const borderColor = useLineColor(colors.gray400);
  const field = useRef<TextInputInstance>(null);
  const keyboard = useSheetKeyboard(field);
  const [typed, setTyped] = useState<string>();

  const enter = () => {
    const [, digits] = HEX.exec(typed?.trim() ?? '') ?? [];
    setTyped(undefined);
    if (digits) onEnter(`#${digits}`);
  };
  return (
    <TextInput
      ref={field}
      aria-label="HEX"
      value={typed ?? value.toUpperCase()}
      onChangeText={setTyped}
      onFocus={keyboard.follow}
      onBlur={(event) => {
        keyboard.release(event);
        enter();
      }}
      onSubmitEditing={enter}
      autoCapitalize="characters"
      autoCorrect={false}
      maxLength={9}
      style={[styles.field, { color: theme.text, borderColor }]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    height: 40,
    marginTop: 16,
    borderWidth: 1,
    borderRadius: 8,
    paddingHorizontal: 12,
    fontSize: 14,
    textAlign: 'center',
  },
});
