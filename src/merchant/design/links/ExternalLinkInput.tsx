import { TextInput } from '@/components/ui/TextInput';
import { useTranslation } from '@/i18n/translator';
import type { PickerProps } from './PickerProps';

/** The address of a web page, typed or pasted. Whoever shows it checks the text. */
export function ExternalLinkInput({ value = '', disable, error, onChangeValue }: PickerProps) {
  const { t } = useTranslation();
  return (
    <TextInput
      accessibilityLabel={t('zudovod_design:navigate_to_external_link')}
      placeholder={t('zudovod_design:external_link_placeholder')}
      value={value}
      editable={!disable}
      errorMessage={error}
      inputMode="url"
      autoCapitalize="none"
      autoCorrect={false}
      onChangeValue={onChangeValue}
    />
  );
}
