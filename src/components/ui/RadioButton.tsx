import { createContext, memo, use, useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { arrowsChoose } from '@/platform/arrowsChoose';
import { colors } from '@/theme/palette';
import { HStack } from './HStack';
import type { Named } from './named';
import { TouchableOpacity } from './TouchableOpacity';
import { Typography } from './Typography';

interface RadioChoice {
  value?: string;
  onValueChange?: (name: string) => void;
}

interface RadioGroupProps extends RadioChoice, Named {
  title?: string;
  children: ReactNode;
}

interface RadioItemProps extends Named {
  name: string;
  title: ReactNode;
  disable?: boolean;
}

const RadioButtonContext = createContext<RadioChoice | undefined>(undefined);

/** The group's choice; nothing outside a group. */
const useRadioButton = () => use(RadioButtonContext);

function Group({ value, onValueChange, title, children, ...props }: RadioGroupProps) {
  const choice = useMemo(() => ({ value, onValueChange }), [value, onValueChange]);
  return (
    <View {...arrowsChoose} accessibilityRole="radiogroup" aria-label={title} {...props}>
      {title ? (
        <Typography fontSize={12} fontWeight={600} color={colors.gray700}>
          {title}
        </Typography>
      ) : null}
      <View style={styles.group}>
        <RadioButtonContext value={choice}>{children}</RadioButtonContext>
      </View>
    </View>
  );
}

const RadioItem = memo(function RadioItem({
  name,
  title,
  disable = false,
  ...props
}: RadioItemProps) {
  const choice = useRadioButton();
  if (!choice) throw new Error('RadioButton.Item must be into RadioButton.Group');
  const isChosen = choice.value === name;
  return (
    <TouchableOpacity
      hitSlop={10}
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={disable}
      onPress={() => choice.onValueChange?.(name)}
      {...props}
      style={disable && styles.dimmed}
    >
      <HStack gap={8}>
        <View style={[styles.ring, isChosen && styles.chosen]} />
        {typeof title === 'string' ? (
          <Typography fontWeight={500} style={styles.title}>
            {title}
          </Typography>
        ) : (
          title
        )}
      </HStack>
    </TouchableOpacity>
  );
});

/** One choice out of several: items in a group. */
export const RadioButton = { Group, Item: RadioItem };

const styles = StyleSheet.create({
  group: { width: '100%', paddingVertical: 16, paddingHorizontal: 8, gap: 20 },
  ring: { width: 16, height: 16, borderRadius: 8, borderWidth: 1, borderColor: colors.gray500 },
  chosen: { borderWidth: 5, borderColor: colors.blue600 },
  dimmed: { opacity: 0.5 },
  title: { flexShrink: 1 },
});
