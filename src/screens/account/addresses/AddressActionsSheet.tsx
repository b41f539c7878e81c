import NiceModal, { useModal } from '@ebay/nice-modal-react';
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { editIconV2, MapPinIcon } from '@/components/assets/icons';
import { Icon } from '@/components/ui/Icon';
import { Separator } from '@/components/ui/Separator';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { navigateNow } from '@/routing/navigate';
import { setDefaultAddress } from '@/services/customer/addresses/addressChanges';
import { isSameAddress } from '@/services/customer/addresses/addressBook';
import { useAddress } from '@/services/customer/addresses/useAddress';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { useOnce } from '@/utils/once';
import { useIsOpen } from '@/utils/useIsOpen';
import { DeleteAddressConfirmModal } from './DeleteAddressConfirmModal';

/** What can be done with an address. */
export const AddressActionsSheet = NiceModal.create(({ addressId }: { addressId: string }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { hide, visible } = useModal();
  const isOpen = useIsOpen(visible);
  const { addresses, defaultId, isLoadingAddress } = useAddress();
  const isDefault = isSameAddress(addressId, defaultId);
  const blue = readableOn(theme.background, colors.blue800);
  const red = readableOn(theme.background, colors.red800);

  const makeDefault = useOnce(async () => {
    if ((await setDefaultAddress(addressId)) && isOpen.current) void hide();
  });
  const edit = () => {
    void hide();
    const customer = addresses.find(({ id }) => isSameAddress(id, addressId));
    navigateNow('AccountScreen', {
      screen: 'EditAddressScreen',
      params: { type: 'edit', customer },
    });
  };
  const remove = () => {
    void hide();
    void NiceModal.show(DeleteAddressConfirmModal, { addressId });
  };
  const row = (title: string, color: string, icon: ReactElement, onPress: () => void) => (
    <TouchableOpacity disabled={isLoadingAddress} onPress={onPress} style={styles.row}>
      {icon}
      <Typography fontWeight={500} color={color} style={styles.title}>
        {t(title)}
      </Typography>
    </TouchableOpacity>
  );
  return (
    <WrapperBottomSheet title={t('account:address_actions')}>
      {!isDefault &&
        row(
          'account:address_actions_set_default',
          blue,
          isLoadingAddress ? (
            <ActivityIndicator size={16} color={blue} style={styles.icon} />
          ) : (
            <Icon xml={MapPinIcon} size={18} color={blue} xmlProps={{ style: styles.icon }} />
          ),
          () => void makeDefault(),
        )}
      {row(
        'account:address_actions_edit',
        theme.text,
        <Icon xml={editIconV2} size={18} color={theme.text} xmlProps={{ style: styles.icon }} />,
        edit,
      )}
      {!isDefault && (
        <>
          <Separator />
          {row(
            'account:address_actions_delete',
            red,
            <Icon name="trash" size={20} color={red} />,
            remove,
          )}
        </>
      )}
    </WrapperBottomSheet>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  icon: { width: 20 },
  title: { flex: 1 },
});
