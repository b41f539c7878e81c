import type { FieldValues, UseControllerProps } from 'react-hook-form';
import { FormInput } from '@/components/ui/FormInput';
import type { TextInputProps } from '@/components/ui/TextInput';
import { useTranslation } from '@/i18n/translator';

const SHORTEST_PASSWORD = 5;

/** Of the sign-in forms. `isNew` lets password managers suggest one. */
export function PasswordField<Form extends FieldValues>({
  isNew = false,
  inputProps,
  ...props
}: Omit<UseControllerProps<Form>, 'rules'> & { isNew?: boolean; inputProps?: TextInputProps }) {
  const { t } = useTranslation();
  return (
    <FormInput
      {...props}
      rules={{
        required: t('account:blank', { field_name: t('account:password') }),
        minLength: { value: SHORTEST_PASSWORD, message: t('account:password_minimum') },
      }}
      inputProps={{
        label: t('account:password'),
        placeholder: t('account:password_placeholder'),
        secureTextEntry: true,
        autoCapitalize: 'none',
        autoComplete: isNew ? 'new-password' : 'current-password',
        textContentType: isNew ? 'newPassword' : 'password',
        blurOnSubmit: false,
        ...inputProps,
      }}
    />
  );
}
