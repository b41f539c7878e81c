import NiceModal from '@ebay/nice-modal-react';
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import type { ModalProps } from '@/components/ui/Modal';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';

interface ConfirmModalProps {
  title: ReactNode;
  /** "Remove" by default. */
  textConfirm?: string;
  /** "Cancel" by default. */
  textCancel?: string;
  /** The question leaves without waiting for it. */
  onConfirm?: () => void;
  onCancel?: () => void;
  customStyles?: ModalProps['customStyles'];
}

/** Asks before something is removed. */
export const ConfirmModal = NiceModal.create(
  ({ title, textConfirm, textCancel, onConfirm, onCancel, customStyles }: ConfirmModalProps) => {
    const { t } = useTranslation();
    const frame = useRef<WrapperNiceModalRef>(null);
    const answer = (act?: () => void) => () => {
      if (frame.current?.closeModal()) act?.();
    };
    return (
      <WrapperNiceModal ref={frame} customStyles={customStyles}>
        <View style={styles.column}>
          {typeof title === 'string' ? (
            <Typography role="heading" fontWeight={600} textAlign="center">
              {title}
            </Typography>
          ) : (
            title
          )}
          <Button
            fullWidth
            title={textConfirm || t('common:button_remove')}
            onPress={answer(onConfirm)}
          />
          <Button
            fullWidth
            variant="plain"
            title={textCancel || t('common:button_cancel')}
            onPress={answer(onCancel)}
          />
        </View>
      </WrapperNiceModal>
    );
  },
);

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 16 } });
