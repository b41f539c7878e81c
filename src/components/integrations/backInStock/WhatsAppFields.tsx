import type { UseFormReturn } from 'react-hook-form';
import { chooseFromList } from '@/components/ui/chooseFromList';
import { FormInput } from '@/components/ui/FormInput';
import { Icon } from '@/components/ui/Icon';
import { useTranslation } from '@/i18n/translator';
import { FormattedCountryCodes } from '@/services/customer/addresses/dialCodes';
import { colors } from '@/theme/palette';
import { phoneCountry } from './phoneCountry';
import type { useBackInStockForm } from './useBackInStockForm';

type Form = ReturnType<typeof useBackInStockForm>;
type Values = Form['form'] extends UseFormReturn<infer Fields> ? Fields : never;

const CHANGED = { shouldDirty: true, shouldTouch: true, shouldValidate: true };

/** Which size people wait for, and the number that the message goes to. */
export function WhatsAppFields({ form, sizes, send }: Pick<Form, 'form' | 'sizes' | 'send'>) {
  const { t } = useTranslation();
  const { control, getValues, setValue } = form;
  const change = (values: Partial<Values>) => {
    for (const [name, value] of Object.entries(values))
      setValue(name as keyof Values, value, CHANGED);
  };
  const arrow = <Icon name="chevron-down" size={14} color={colors.gray600} />;
  return (
    <>
      <FormInput
        control={control}
        name="size"
        rules={{ required: t('account:size_invalid') }}
        inputProps={{
          label: t('account:size'),
          disabled: true,
          rightIcon: arrow,
          onPress: () =>
            chooseFromList({
              title: t('account:size'),
              data: sizes,
              titleItem: ({ title }) => title,
              isSelected: ({ title }) => title === getValues('size'),
              onPress: ({ id, title }) => change({ size: title, variantId: id }),
            }),
        }}
      />
      <FormInput
        control={control}
        name="phonePrefix"
        inputProps={{
          label: t('account:country_code'),
          disabled: true,
          rightIcon: arrow,
          onPress: () =>
            chooseFromList({
              title: t('account:country_code'),
              data: FormattedCountryCodes,
              titleItem: ({ dial_code, name }) => `(${dial_code}) ${name}`,
              isSelected: ({ dial_code }) => dial_code === getValues('dialedCode'),
              onPress: (country) => change(phoneCountry(country)),
            }),
        }}
      />
      <FormInput
        control={control}
        name="phone"
        rules={{
          validate: (text) => /\d/.test(text) || t('integrations:notify_me_stock_valid_phone'),
        }}
        inputProps={{
          label: t('account:phone'),
          placeholder: 'Numero de WhatsApp',
          keyboardType: 'phone-pad',
          autoComplete: 'tel-national',
          textContentType: 'telephoneNumber',
          returnKeyType: 'send',
          onSubmitEditing: send,
        }}
      />
    </>
  );
}
