import { useEffect } from 'react';
import { useController, type Control } from 'react-hook-form';
import { chooseFromList } from '@/components/ui/chooseFromList';
import { Icon } from '@/components/ui/Icon';
import { TextInput } from '@/components/ui/TextInput';
import type { BonifyField } from '@/services/integrations/bonify/bonifyQueryService';
import { choicesOf } from '@/services/integrations/bonify/fieldRules';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';

interface SelectInputHandlerProps {
  item: BonifyField;
  name: string;
  label: string;
  control: Control<Record<string, string>>;
}

/** One choice out of the merchant's list; the first is made already. */
export function SelectInputHandler({ item, name, label, control }: SelectInputHandlerProps) {
  const { theme } = useTheme();
  const { field } = useController({ control, name });
  const choices = choicesOf(item);
  const { value, onChange } = field;
  const [first] = choices;
  useEffect(() => {
    if (!value && first) onChange(first);
  }, [value, first, onChange]);
  return (
    <TextInput
      disabled
      label={label}
      labelColor={theme.text}
      value={value ?? ''}
      rightIcon={<Icon name="chevron-down" size={14} color={colors.gray600} />}
      onPress={() =>
        chooseFromList({
          title: label,
          data: choices,
          titleItem: (choice) => choice,
          isSelected: (choice) => choice === value,
          onPress: onChange,
        })
      }
    />
  );
}
