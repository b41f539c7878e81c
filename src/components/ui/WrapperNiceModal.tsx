import { useModal } from '@ebay/nice-modal-react';
import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { Modal, type ModalProps } from './Modal';

export interface WrapperNiceModalRef {
  /** Tells whether it was open: what follows a press in it follows once, however eager the finger. */
  closeModal: () => boolean;
}

interface WrapperNiceModalProps extends ModalProps {
  ref?: Ref<WrapperNiceModalRef>;
  /** False keeps the modal mounted after it has been closed. */
  removeModal?: boolean;
}

/** Milliseconds from hiding to removing: the panel must be out of sight. */
const REMOVE_AFTER = 600;

/** The `Modal` of a managed modal. A caller's `onClose` takes the place of closing it. */
export function WrapperNiceModal({
  ref,
  removeModal = true,
  onClose,
  ...props
}: WrapperNiceModalProps) {
  const modal = useModal();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useRef(false);

  const closeModal = () => {
    const wasOpen = isOpen.current;
    isOpen.current = false;
    void modal.hide();
    if (!removeModal) return wasOpen;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      onClose?.();
      modal.remove();
    }, REMOVE_AFTER);
    return wasOpen;
  };
  useImperativeHandle(ref, () => ({ closeModal }));

  // Shown again in the meantime, or already removed by somebody else: nothing is left to remove.
  useEffect(() => {
    isOpen.current = modal.visible;
    if (modal.visible) clearTimeout(timer.current);
  }, [modal.visible]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return <Modal visible={modal.visible} {...props} onClose={onClose ?? closeModal} />;
}
