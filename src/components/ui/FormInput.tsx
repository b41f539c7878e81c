import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form';
import { TextInput, type TextInputProps } from './TextInput';

type FormInputProps<Form extends FieldValues> = UseControllerProps<Form> & {
  /** Wins over what the form gives, as `value` does for a field that shows a picked name. */
  inputProps?: TextInputProps;
  onChange?: (text: string) => void;
};

/** A text field bound to a field of a form; it shows the message of the rule that failed. */
export function FormInput<Form extends FieldValues>({
  inputProps,
  onChange,
  ...props
}: FormInputProps<Form>) {
  const { field, fieldState } = useController(props);
  return (
    <TextInput
      value={field.value ?? ''}
      onChangeValue={(text) => {
        field.onChange(text);
        onChange?.(text);
      }}
      onBlur={field.onBlur}
      onRefInput={field.ref}
      editable={!field.disabled}
      errorMessage={fieldState.error?.message}
      {...inputProps}
    />
  );
}
