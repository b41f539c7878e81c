import type { RefObject } from 'react';
import { ActionSheet } from '@/components/ui/ActionSheet';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';

interface OptionImageModalProps {
  modalRef: RefObject<BottomSheetRef | null>;
  onTakePhoto: () => void;
  onChooseFromLibrary: () => void;
}

/** Asks where the photos come from. */
export function OptionImageModal({
  modalRef,
  onTakePhoto,
  onChooseFromLibrary,
}: OptionImageModalProps) {
  const { t } = useTranslation();
  return (
    <ActionSheet
      modalRef={modalRef}
      onDismiss={() => modalRef.current?.dismiss()}
      items={[
        { title: t('zudovod:button_take_photo'), color: colors.blue700, action: onTakePhoto },
        { title: t('zudovod:button_upload'), action: onChooseFromLibrary },
      ]}
    />
  );
}
