import NiceModal from '@ebay/nice-modal-react';
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ActionSheet, type ActionSheetItem } from '@/components/ui/ActionSheet';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import { exitPreviewMode } from '@/services/shop/exitPreviewMode';
import { useUtilsStore } from '@/stores/utilsStore';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { closeIcon, redoIcon, threeDotIcon, tickIcon } from '../../icons';
import { useAdminBranding } from '../branding/useAdminBranding';
import { useAdminNavigation } from '../navigation/useAdminNavigation';
import { FloatingButton } from './FloatingButton';

interface RowProps {
  icon: string;
  title: string;
  color: string;
}
const Row = ({ icon, title, color }: RowProps) => (
  <HStack gap={12} style={styles.row}>
    <Icon xml={icon} size={20} color={color} />
    <Typography color={color} style={styles.label}>
      {title}
    </Typography>
  </HStack>
);

/** Floats over the shop while a merchant looks at unsaved changes: saves them, drops them, leads back. */
export function AssistiveTouchPreview() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = useRef<BottomSheetRef>(null);
  const close = () => sheet.current?.dismiss();
  const mode = useUtilsStore((state) => state.previewDataMode);
  const branding = useAdminBranding();
  const navigation = useAdminNavigation();
  const isBranding = mode === 'branding';
  const { isChangeData } = isBranding ? branding : navigation;
  const isSaving = isBranding ? branding.isUpdateBranding : navigation.isUpdateNavigation;

  const save = () => {
    const saving: Promise<unknown> = isBranding
      ? branding.onUpdateBranding()
      : navigation.onUpdateAdminNavigation();
    saving.then(close, () => undefined); // whoever it failed for has been told, and can try again
  };
  const discard = () =>
    void NiceModal.show(MODAL_IDS.DISCARD_CHANGES_MODAL, {
      type: mode,
      onConfirm: exitPreviewMode,
    });

  const changes: ActionSheetItem[] = [
    {
      title: isSaving ? (
        <HStack gap={12} style={styles.row}>
          <ActivityIndicator color={colors.gray700} />
          <Typography color={colors.gray700}>{t('zudovod:toast_saving')}</Typography>
        </HStack>
      ) : (
        <Row icon={tickIcon} title={t('zudovod:button_save_settings')} color={colors.blue700} />
      ),
      disable: isSaving,
      autoCloseModal: false,
      action: save,
    },
    {
      title: <Row icon={redoIcon} title={t('zudovod:button_discard')} color={theme.text} />,
      disable: isSaving,
      action: discard,
    },
  ];
  const exit: ActionSheetItem = {
    title: (
      <Row icon={closeIcon} title={t('zudovod:button_exit_preview_mode')} color={theme.text} />
    ),
    action: exitPreviewMode,
  };
  const title = t('zudovod:preview_actions');

  return (
    <>
      <FloatingButton label={title} onPress={() => sheet.current?.show()}>
        <Icon xml={threeDotIcon} size={24} color={colors.white} />
      </FloatingButton>
      <ActionSheet
        modalRef={sheet}
        title={title}
        items={isChangeData ? [...changes, exit] : [exit]}
        visibleCancel={false}
        onDismiss={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%' },
  label: { flexShrink: 1 },
});
