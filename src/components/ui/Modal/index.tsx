import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/theme/theme';
import { useLingering } from '@/utils/useLingering';
import { CloseButton } from '../CloseButton';
import { LayerPortal } from '../LayerPortal';
import { Typography } from '../Typography';
import { useLineColor } from '../useLineColor';
import { ModalBody } from './ModalBody';
import { ModalFrame, type ModalSettings } from './ModalFrame';

export interface ModalProps {
  visible?: boolean;
  children?: ReactNode;
  /** Gives the panel a title row with a close button. */
  title?: string;
  /** What a screen reader calls a panel whose title or first words don't say enough. */
  accessibilityLabel?: string;
  /** For the body, which scrolls when it is too tall. */
  style?: StyleProp<ViewStyle>;
  /** The panel never hides itself: set `visible` to false here. */
  onClose?: () => void;
  /** Runs when the panel has left after a press on the backdrop, the back button or a swipe. */
  onModalHide?: () => void;
  customStyles?: {
    /** Places the panel. */
    modal?: StyleProp<ViewStyle>;
    /** The panel. */
    safeArea?: StyleProp<ViewStyle>;
    modalBody?: StyleProp<ViewStyle>;
    titleContainer?: StyleProp<ViewStyle>;
  };
  modalProps?: ModalSettings;
  /** False puts the panel in the middle of the screen. */
  isBottom?: boolean;
  fullScreen?: boolean;
}

/** Milliseconds that the panel takes to come and to go. */
const MODAL_TIME = 500;

/** A panel over a dimmed page: at the bottom, in the middle or over the full screen. */
export function Modal({
  visible = false,
  children,
  title,
  accessibilityLabel,
  style,
  onClose,
  onModalHide,
  customStyles = {},
  modalProps,
  isBottom = true,
  fullScreen = false,
}: ModalProps) {
  const { theme } = useTheme();
  const insets = useSafeAreaInsets();
  const borderColor = useLineColor();
  const settings = {
    swipeDirection: isBottom ? ('down' as const) : undefined,
    ...modalProps,
    animationInTiming: modalProps?.animationInTiming ?? MODAL_TIME,
    animationOutTiming: modalProps?.animationOutTiming ?? MODAL_TIME,
  };
  const isDrawn = useLingering(visible, settings.animationOutTiming);
  if (!isDrawn) return null;

  const close = () => {
    Keyboard.dismiss();
    setTimeout(() => {
      onClose?.();
      if (onModalHide) setTimeout(onModalHide, MODAL_TIME);
    });
  };

  const radius = theme.border_radius || 8;
  const inset = isBottom ? insets.bottom : 0;
  return (
    <LayerPortal>
      <ModalFrame
        isOpen={visible}
        settings={settings}
        onClose={close}
        label={accessibilityLabel}
        style={[isBottom ? styles.atBottom : styles.centred, customStyles.modal]}
        panelStyle={[
          styles.panel,
          { backgroundColor: theme.background, borderRadius: radius },
          isBottom && !fullScreen && styles.bottomCorners,
          !fullScreen && { paddingBottom: inset },
          customStyles.safeArea,
          fullScreen && styles.fullScreen,
        ]}
      >
        {title ? (
          <View
            style={[
              styles.title,
              { borderColor },
              fullScreen && { marginTop: insets.top },
              customStyles.titleContainer,
            ]}
          >
            <Typography role="heading" fontSize={16} fontWeight={600} textAlign="center">
              {title}
            </Typography>
            <View style={styles.close}>
              <CloseButton size={24} onPress={onClose} />
            </View>
          </View>
        ) : null}
        <ModalBody>
          <View
            style={[
              styles.body,
              { marginTop: title ? 0 : 24, marginBottom: inset ? 0 : 24 },
              style,
              customStyles.modalBody,
            ]}
          >
            {children}
          </View>
        </ModalBody>
      </ModalFrame>
    </LayerPortal>
  );
}

const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end' },
  centred: { justifyContent: 'center' },
  panel: { maxHeight: '90%' },
  bottomCorners: { borderBottomStartRadius: 8, borderBottomEndRadius: 8 },
  fullScreen: {
    borderRadius: 0,
    borderTopStartRadius: 0,
    borderTopEndRadius: 0,
    height: '100%',
    maxHeight: '100%',
    overflow: 'hidden',
  },
  title: {
    padding: 16,
    paddingHorizontal: 56,
    borderBottomWidth: 1,
  },
  close: { position: 'absolute', end: 16, top: 0, bottom: 0, justifyContent: 'center' },
  body: { flexGrow: 1, marginHorizontal: 16 },
});
