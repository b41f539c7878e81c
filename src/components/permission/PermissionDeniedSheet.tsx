import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { openSystemSettings } from '@/platform/systemSettings';
import { goBack } from '@/routing/navigate';
import { useWhileActive } from '@/utils/useWhileActive';

interface PermissionDeniedSheetProps {
  title: string;
  message: string;
  primaryButtonTitle?: string;
  cancelButtonTitle?: string;
  /** A screen that only listens has a use without; one that only looks is left by "Not now". */
  denyType?: 'speechRecognized';
  /** So has one that can do without its camera. */
  isOptional?: boolean;
  onCanceled?: () => void;
  /** Who comes back from the settings with the permission goes on: the sheet leaves, and whoever has shown it is told. */
  isAllowed?: () => Promise<boolean>;
}

/** Says that the app may not use the camera or the microphone, and where that can be changed. */
export const PermissionDeniedSheet = NiceModal.create((sheet: PermissionDeniedSheetProps) => {
  const { t } = useTranslation();
  const modal = useModal();
  const cancel = () => {
    void modal.hide();
    sheet.onCanceled?.();
    if (sheet.denyType !== 'speechRecognized' && !sheet.isOptional) goBack();
  };
  const look = async () => {
    if (!(await sheet.isAllowed?.())) return;
    modal.resolve();
    void modal.hide();
  };
  useWhileActive(() => void look().catch(() => {}));
  return (
    <WrapperBottomSheet
      enablePanDownToClose={false}
      enableBackdropToClose={false}
      containerStyle={styles.content}
    >
      <View style={styles.texts}>
        <Typography role="heading" fontSize={16} fontWeight={600}>
          {sheet.title}
        </Typography>
        <Typography lineHeight={20}>{sheet.message}</Typography>
      </View>
      <Typography fontSize={12} colorVariant="secondary">
        {t('search_filter:denied_ask_for_camera_access_description2')}
      </Typography>
      {openSystemSettings && (
        <Button
          fullWidth
          title={
            sheet.primaryButtonTitle ?? t('search_filter:denied_ask_for_access_button_settings')
          }
          onPress={openSystemSettings}
        />
      )}
      <Button
        fullWidth
        variant="plain"
        title={sheet.cancelButtonTitle ?? t('search_filter:denied_ask_for_access_button_cancel')}
        onPress={cancel}
      />
    </WrapperBottomSheet>
  );
});

const styles = StyleSheet.create({ content: { gap: 16 }, texts: { gap: 8 } });
