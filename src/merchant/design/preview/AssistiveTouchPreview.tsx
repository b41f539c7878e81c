import NiceModal from '@ebay/nice-modal-react';
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { ActionSheetItem } from '@/components/ui/ActionSheet';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import { exitPreviewMode } from '@/services/shop/exitPreviewMode';
import { useUtilsStore } from '@/stores/utilsStore';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { redoIcon, tickIcon } from '../../icons';
import { useAdminBranding } from '../branding/useAdminBranding';
import { useAdminNavigation } from '../navigation/useAdminNavigation';
import { ActionRow, PreviewControl } from './PreviewControl';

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
        <ActionRow
          icon={tickIcon}
          title={t('zudovod:button_save_settings')}
          color={colors.blue700}
        />
      ),
      disable: isSaving,
      autoCloseModal: false,
      action: save,
    },
    {
      title: <ActionRow icon={redoIcon} title={t('zudovod:button_discard')} color={theme.text} />,
      disable: isSaving,
      action: discard,
    },
  ];
  return (
    <PreviewControl
      sheet={sheet}
      items={isChangeData ? changes : []}
      onExit={() => exitPreviewMode()}
    />
  );
}

const styles = StyleSheet.create({ row: { width: '100%' } });
