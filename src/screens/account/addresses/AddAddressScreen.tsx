import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollViewScreenComponent } from '@/components/core/engine/ScrollViewScreenComponent';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { useTranslation } from '@/i18n/translator';
import { useParams } from '@/routing/useParams';
import { useTheme } from '@/theme/theme';
import { AddressFields } from './AddressFields';
import { DeleteAddressConfirmModal } from './DeleteAddressConfirmModal';
import { useAddressForm } from './useAddressForm';

/** Adds an address, or edits the one that it was opened with. */
export function AddAddressScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { customer: address } = useParams('EditAddressScreen');
  const { form, isLoadingAddress, canBecomeDefault, submit } = useAddressForm(address);
  return (
    <>
      <ScrollViewScreenComponent
        scrollViewKeyboard
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <AddressFields
          form={form}
          isNew={!address}
          canBecomeDefault={canBecomeDefault}
          onSubmit={submit}
        />
      </ScrollViewScreenComponent>
      <View style={[styles.bar, { borderColor: theme.divide_color, paddingBottom: bottom || 16 }]}>
        {address && canBecomeDefault ? (
          <Button
            fullWidth
            variant="outline"
            title={t('account:address_delete_confirm_button1')}
            icon={<Icon name="trash" size={20} color={theme.text} />}
            disabled={isLoadingAddress}
            onPress={() =>
              void NiceModal.show(DeleteAddressConfirmModal, { addressId: address.id })
            }
          />
        ) : null}
        <Button
          fullWidth
          title={t(address ? 'account:button_save' : 'account:button_add_address')}
          isLoading={isLoadingAddress}
          onPress={submit}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16, gap: 16 },
  bar: { paddingHorizontal: 16, paddingTop: 16, gap: 12, borderTopWidth: 1 },
});
