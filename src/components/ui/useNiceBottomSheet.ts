import { useModal } from '@ebay/nice-modal-react';
import { useCallback, useEffect, useRef } from 'react';
import type { BottomSheetRef } from './BottomSheet';

/**
 * Binds the sheet of a managed modal to the modal manager. For a component that the manager shows.
 * `onClosed` removes the modal itself.
 */
export function useNiceBottomSheet(onClosed?: () => void) {
  const modal = useModal();
  const bottomSheetRef = useRef<BottomSheetRef>(null);
  const { visible, remove } = modal;
  useEffect(() => {
    if (visible) bottomSheetRef.current?.show();
    else bottomSheetRef.current?.dismiss();
  }, [visible]);

  // A sheet whose modal was removed still glides out. By then the modal may have been shown anew.
  const isRemoved = useRef(false);
  useEffect(() => {
    isRemoved.current = false;
    return () => {
      isRemoved.current = true;
    };
  }, []);
  const onDismiss = useCallback(() => {
    if (!isRemoved.current) (onClosed ?? remove)();
  }, [remove, onClosed]);

  return { modal, bottomSheetRef, onDismiss };
}
