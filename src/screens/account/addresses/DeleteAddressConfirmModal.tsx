import NiceModal from '@ebay/nice-modal-react';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import { markPlace } from '@/routing/markPlace';
import { goBack } from '@/routing/navigate';
import { navigationRef } from '@/routing/navigationRef';
import { deleteAddress } from '@/services/customer/addresses/addressChanges';
import { useAddress } from '@/services/customer/addresses/useAddress';
import { useOnce } from '@/utils/once';

/** Asks before an address is deleted, and stays until that has worked. */
export const DeleteAddressConfirmModal = NiceModal.create(
  ({ addressId }: { addressId: string }) => {
    const { t } = useTranslation();
    const { isLoadingAddress } = useAddress();
    const frame = useRef<WrapperNiceModalRef>(null);
    const remove = useOnce(async () => {
      const isStillHere = markPlace();
      if (!(await deleteAddress(addressId))) return;
      if (isStillHere() && navigationRef.getCurrentRoute()?.name === 'EditAddressScreen') goBack();
      frame.current?.closeModal();
    });
    return (
      <WrapperNiceModal ref={frame}>
        <View style={styles.column}>
          <Typography role="heading" fontWeight={600} textAlign="center">
            {t('account:address_delete_confirm')}
          </Typography>
          <Button
            fullWidth
            title={t('account:address_delete_confirm_button1')}
            isLoading={isLoadingAddress}
            onPress={() => void remove()}
          />
          <Button
            fullWidth
            variant="secondary"
            title={t('account:address_delete_confirm_button2')}
            disabled={isLoadingAddress}
            onPress={() => frame.current?.closeModal()}
          />
        </View>
      </WrapperNiceModal>
    );
  },
);

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 16 } });
