import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useTranslation } from '@/i18n/translator';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import type { SideMenuItem } from '@/stores/navigation';
import { useFormBeforeSignIn } from '../../services/askToSignIn';
import { SideMenuItemForm } from './SideMenuItemForm';

interface SideMenuItemEditorSheetProps {
  type: 'add' | 'edit';
  /** What is edited. */
  item?: SideMenuItem;
}

/** Adds an entry to the side menu, or changes one. Only the draft changes. */
export const SideMenuItemEditorSheet = NiceModal.create(
  ({ type, item }: SideMenuItemEditorSheetProps) => {
    const { t } = useTranslation();
    const modal = useModal();
    const isNew = type === 'add';
    useFormBeforeSignIn();
    return (
      <WrapperBottomSheet
        title={t(`zudovod_design:${isNew ? 'add' : 'edit'}_side_menu_item`)}
        snapPoints={SNAP_POINTS}
        enableDynamicSizing={false}
        // the list of what to link to scrolls on its own
        enableContentPanningGesture={false}
      >
        <SideMenuItemForm item={isNew ? undefined : item} onClose={() => void modal.hide()} />
      </WrapperBottomSheet>
    );
  },
);

const SNAP_POINTS = ['90%'];
