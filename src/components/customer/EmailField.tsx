import type { FieldValues, UseControllerProps } from 'react-hook-form';
import { FormInput } from '@/components/ui/FormInput';
import type { TextInputProps } from '@/components/ui/TextInput';
import { useTranslation } from '@/i18n/translator';
import { emailPattern } from '@/utils/emailPattern';

/** Of the sign-in forms. */
export function EmailField<Form extends FieldValues>({
  inputProps,
  ...props
}: Omit<UseControllerProps<Form>, 'rules'> & { inputProps?: TextInputProps }) {
  const { t } = useTranslation();
  return (
    <FormInput
      {...props}
      rules={{
        required: t('account:blank', { field_name: t('account:email') }),
        // keyboards put a space behind the address that they suggest
        validate: (text: string) =>
          emailPattern.test(text.trim()) || t('account:email_wrong_format'),
      }}
      inputProps={{
        label: t('account:email'),
        placeholder: t('account:email_placeholder'),
        keyboardType: 'email-address',
        autoCapitalize: 'none',
        autoComplete: 'username',
        textContentType: 'username',
        returnKeyType: 'next',
        blurOnSubmit: false,
        ...inputProps,
      }}
    />
  );
}
