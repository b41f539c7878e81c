import NiceModal from '@ebay/nice-modal-react';
import { ActionSheet } from '@/components/ui/ActionSheet';
import { useNiceBottomSheet } from '@/components/ui/useNiceBottomSheet';
import { colors } from '@/theme/palette';

/** Asks which design of a shop to show: completes with "publish" or "preview". */
export const PreviewModeSheet = NiceModal.create(() => {
  const { modal, bottomSheetRef, onDismiss } = useNiceBottomSheet();
  const choose = (mode: string) => () => {
    modal.resolve(mode);
    void modal.hide();
  };
  return (
    <ActionSheet
      modalRef={bottomSheetRef}
      title="Select Mode"
      visibleCancel={false}
      autoClose={false}
      onDismiss={onDismiss}
      items={[
        { title: 'Publish Mode', color: colors.blue700, action: choose('publish') },
        { title: 'Preview Mode', action: choose('preview') },
      ]}
    />
  );
});
