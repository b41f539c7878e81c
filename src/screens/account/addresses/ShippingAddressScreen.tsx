import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollViewScreenComponent } from '@/components/core/engine/ScrollViewScreenComponent';
import { Button } from '@/components/ui/Button';
import { Separator } from '@/components/ui/Separator';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { bareAddressId } from '@/services/customer/addresses/addressBook';
import { useAddress } from '@/services/customer/addresses/useAddress';
import { readCustomerAnew } from '@/services/customer/readCustomer';
import { useTheme } from '@/theme/theme';
import { useOnVisit } from '@/utils/useOnVisit';
import { AddressRow } from './AddressRow';
import { EmptyAddressScreen } from './EmptyAddressScreen';

const addAddress = () =>
  navigate('AccountScreen', { screen: 'AddAddressScreen', params: { type: 'add' } });

/** The customer's address book. */
export function ShippingAddressScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { addresses, defaultId } = useAddress();
  useOnVisit(readCustomerAnew);
  if (addresses.length === 0) return <EmptyAddressScreen onAdd={addAddress} />;
  return (
    <>
      <ScrollViewScreenComponent style={styles.page}>
        <View role="list">
          {addresses.map((address, index) => (
            <Fragment key={bareAddressId(address.id) || index}>
              {index > 0 && <Separator />}
              <AddressRow address={address} isDefault={index === 0 && Boolean(defaultId)} />
            </Fragment>
          ))}
        </View>
      </ScrollViewScreenComponent>
      <View style={[styles.bar, { borderColor: theme.divide_color, paddingBottom: bottom || 16 }]}>
        <Button fullWidth title={t('account:button_add_address')} onPress={addAddress} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { paddingHorizontal: 16, paddingTop: 16, borderTopWidth: 1 },
});
