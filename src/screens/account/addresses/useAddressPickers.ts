import type { UseFormReturn } from 'react-hook-form';
import { chooseFromList } from '@/components/ui/chooseFromList';
import { useTranslation } from '@/i18n/translator';
import {
  CountryCodes,
  type CountryEntry,
  type CountryStateEntry,
} from '@/services/customer/addresses/countryCodes';
import { joinPhone } from '@/services/customer/addresses/phoneNumber';
import { dialCodes, stateFor, type AddressFormValues } from './addressForm';

const CHANGED = { shouldDirty: true, shouldTouch: true, shouldValidate: true };

/** The sheets out of which an address is put together. */
export function useAddressPickers(form: UseFormReturn<AddressFormValues>) {
  const { t } = useTranslation();
  const { clearErrors, formState, getValues, setValue } = form;
  const opened = formState.defaultValues as AddressFormValues;
  return {
    pickCountry: () =>
      chooseFromList<CountryEntry>({
        title: t('account:country'),
        data: CountryCodes,
        titleItem: ({ common_name }) => common_name,
        isSelected: ({ code }) => code === getValues('country').code,
        onPress: (country) => {
          setValue('zoneCode', stateFor(country, getValues(), opened), { shouldDirty: true });
          clearErrors('zoneCode'); // nobody has been asked for this one yet
          setValue('country', country, CHANGED);
          const { phone, phonePrefix } = getValues();
          // a stored number stands there whole now: behind another dial code it would be somebody else's
          if (phone === opened.phone)
            setValue('phone', joinPhone({ phone, phonePrefix }) ?? phone, { shouldDirty: true });
          setValue('phonePrefix', country.dial_code || phonePrefix, CHANGED);
        },
      }),
    pickState: () =>
      chooseFromList<CountryStateEntry>({
        title: t('account:State'),
        data: getValues('country').states,
        titleItem: ({ name }) => name,
        isSelected: ({ state_code }) => state_code === getValues('zoneCode')?.state_code,
        onPress: (state) => setValue('zoneCode', state, CHANGED),
      }),
    pickDialCode: () =>
      chooseFromList<CountryEntry>({
        title: t('account:country_code'),
        data: dialCodes,
        titleItem: ({ dial_code, name }) => `(${dial_code}) ${name}`,
        isSelected: ({ dial_code }) => dial_code === getValues('phonePrefix'),
        onPress: ({ dial_code }) => setValue('phonePrefix', dial_code, CHANGED),
      }),
  };
}
