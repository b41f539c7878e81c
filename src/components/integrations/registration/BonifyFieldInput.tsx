import type { Control } from 'react-hook-form';
import { FormInput } from '@/components/ui/FormInput';
import type { TextInputProps } from '@/components/ui/TextInput';
import { useTranslation } from '@/i18n/translator';
import type { BonifyField } from '@/services/integrations/bonify/bonifyQueryService';
import { handleLabel, handleRequireData } from '@/services/integrations/bonify/fieldRules';
import { useTheme } from '@/theme/theme';
import { SelectInputHandler } from './SelectInputHandler';

const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const;
/** What the keyboard and the password manager have to know of the fields that every form has. */
const known: Record<string, TextInputProps> = {
  first_name: { autoComplete: 'given-name', textContentType: 'givenName' },
  last_name: { autoComplete: 'family-name', textContentType: 'familyName' },
  email: {
    ...asTyped,
    keyboardType: 'email-address',
    autoComplete: 'username',
    textContentType: 'username',
  },
  password: { ...asTyped, autoComplete: 'new-password', textContentType: 'newPassword' },
};

interface BonifyFieldInputProps {
  item: BonifyField;
  /** Of its value in the form. */
  name: string;
  control: Control<Record<string, string>>;
}

/** A field of the merchant's form. */
export function BonifyFieldInput({ item, name, control }: BonifyFieldInputProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const label = handleLabel(item.el, item.type);
  if (item.type === 'select')
    return <SelectInputHandler item={item} name={name} label={label} control={control} />;
  const message = t('account:please_enter', { field_name: label });
  return (
    <FormInput
      control={control}
      name={name}
      rules={{ required: handleRequireData(item) && message }}
      inputProps={{
        label,
        labelColor: theme.text,
        placeholder: label,
        secureTextEntry: item.type === 'password',
        ...known[item.name],
      }}
    />
  );
}
