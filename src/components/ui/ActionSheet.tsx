import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { BottomSheet, type BottomSheetProps, type BottomSheetRef } from './BottomSheet';
import { SheetScrollView } from './SheetScrollView';
import { TouchableOpacity } from './TouchableOpacity';
import { Typography } from './Typography';
import { useLineColor } from './useLineColor';

export interface ActionSheetItem {
  title: ReactNode;
  color?: string;
  action?: () => void;
  /** False keeps the sheet open after this row. */
  autoCloseModal?: boolean;
  disable?: boolean;
}

export interface ActionSheetProps {
  items: ActionSheetItem[];
  modalRef?: Ref<BottomSheetRef>;
  /** Stands above the rows. */
  children?: ReactNode;
  title?: string;
  /** False keeps the sheet open after every row. */
  autoClose?: boolean;
  visibleCancel?: boolean;
  cancelButtonColor?: string;
  bottomSheetProps?: BottomSheetProps;
  /** Closes the sheet: dismiss `modalRef` here, or remove the managed modal. It may run twice. */
  onDismiss?: () => void;
}

/** A list of actions that rises from the bottom, with a cancel row under it. */
export function ActionSheet({
  items,
  modalRef,
  children,
  title,
  autoClose = true,
  visibleCancel = true,
  cancelButtonColor = colors.red700,
  bottomSheetProps,
  onDismiss,
}: ActionSheetProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const borderColor = useLineColor();
  const bandColor = useLineColor(colors.gray200);
  return (
    <BottomSheet
      ref={modalRef}
      title={title}
      snapPoints={[]}
      hasScroller
      onDismiss={onDismiss}
      {...bottomSheetProps}
    >
      <SheetScrollView contentContainerStyle={{ paddingBottom: bottom || 16 }}>
        {children}
        {items.map(({ title: label, color, action, autoCloseModal = true, disable }, index) => (
          <TouchableOpacity
            key={index}
            disabled={disable}
            onPress={() => {
              action?.();
              if (autoClose && autoCloseModal) onDismiss?.();
            }}
            style={[
              styles.row,
              { borderColor },
              index < items.length - 1 && styles.divided,
              disable && styles.off,
            ]}
          >
            {typeof label === 'string' ? (
              <Typography color={color} textAlign="center">
                {label}
              </Typography>
            ) : (
              label
            )}
          </TouchableOpacity>
        ))}
        {visibleCancel ? (
          <TouchableOpacity
            onPress={() => onDismiss?.()}
            style={[styles.cancel, { borderColor: bandColor }]}
          >
            <Typography
              fontSize={16}
              fontWeight={500}
              textAlign="center"
              color={cancelButtonColor || colors.red700}
            >
              {t('zudovod:button_cancel')}
            </Typography>
          </TouchableOpacity>
        ) : null}
      </SheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 18, paddingHorizontal: 16 },
  divided: { borderBottomWidth: 1 },
  off: { opacity: 0.5 },
  cancel: { width: '100%', borderTopWidth: 6, paddingTop: 18 },
});
