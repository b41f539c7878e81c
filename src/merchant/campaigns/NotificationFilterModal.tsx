import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '@/components/ui/RadioButton';
import { Separator } from '@/components/ui/Separator';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { FooterScrollViewPreview } from '../frame/FooterScrollViewPreview';
import { useFormBeforeSignIn } from '../services/askToSignIn';
import type { AdminNotificationListParams } from '../services/campaigns/types';
import { useAdminNotificationStore } from '../services/campaigns/useAdminNotificationStore';
import { FilterSectionInModal } from './FilterSectionInModal';
import { notificationFilterTitle } from './notificationFilterTitle';

const toggled = (keys: string[], key: string) =>
  keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key];

/** Chooses which campaigns the manager lists, and in which order. Nothing changes until "Apply". */
export const NotificationFilterModal = NiceModal.create(() => {
  const { t } = useTranslation();
  const modal = useModal();
  const close = () => void modal.hide();
  useFormBeforeSignIn();
  const [{ type, ...params }] = useState(() => useAdminNotificationStore.getState().params);
  const [status, setStatus] = useState(params.status ?? []);
  const [autoType, setAutoType] = useState(params.auto_type ?? []);
  const [order, setOrder] = useState(params.order_type);

  const apply = () => {
    useAdminNotificationStore
      .getState()
      .setAdminNotificationParams({ status, auto_type: autoType, order_type: order });
    close();
  };
  const isManual = type === 'manual';

  return (
    <WrapperBottomSheet
      title={t('zudovod_notif:filter_sort')}
      enableOverDrag={false}
      containerStyle={styles.content}
    >
      {isManual ? null : (
        <FilterSectionInModal
          title={t('zudovod_notif:type')}
          items={notificationFilterTitle.type}
          itemsActive={autoType}
          onSelected={(key) => setAutoType(toggled(autoType, key))}
        />
      )}
      <FilterSectionInModal
        title={t(isManual ? 'zudovod_notif:status' : 'zudovod_notif:activation')}
        items={isManual ? notificationFilterTitle.status : notificationFilterTitle.activation}
        itemsActive={status}
        onSelected={(key) => setStatus(toggled(status, key))}
      />
      <Separator backgroundColor={colors.gray300} marginBottom={16} />
      <RadioButton.Group
        title={t('zudovod_notif:sort')}
        value={order}
        onValueChange={(name) => setOrder(name as AdminNotificationListParams['order_type'])}
      >
        <RadioButton.Item name="desc" title={t('zudovod_notif:newest_created')} />
        <RadioButton.Item name="asc" title={t('zudovod_notif:oldest_created')} />
      </RadioButton.Group>
      <View style={styles.footer}>
        <FooterScrollViewPreview
          isChangeData
          hiddenPublish
          titleDiscard={t('zudovod_notif:button_cancel')}
          titleSave={t('zudovod_notif:button_apply')}
          onDiscard={close}
          onSave={apply}
        />
      </View>
    </WrapperBottomSheet>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 0 },
  footer: { marginHorizontal: -16 },
});
