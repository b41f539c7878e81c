import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { AboveKeyboard } from '@/platform/KeyboardRoom';
import { useLayer } from '@/platform/layer';
import { useModalMotion } from './useModalMotion';

export interface ModalSettings {
  animationIn?: 'slideInUp' | 'fadeIn';
  animationOut?: 'slideOutDown' | 'fadeOut';
  /** Milliseconds. */
  animationInTiming?: number;
  animationOutTiming?: number;
  backdropOpacity?: number;
  /** Undefined turns the swipe off. */
  swipeDirection?: 'down';
}

interface ModalFrameProps {
  isOpen: boolean;
  settings: ModalSettings & { animationInTiming: number; animationOutTiming: number };
  onClose: () => void;
  label?: string;
  /** Places the panel. */
  style?: StyleProp<ViewStyle>;
  panelStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Backdrop, motion and closing of a panel. */
export function ModalFrame({
  isOpen,
  settings,
  onClose,
  label,
  style,
  panelStyle,
  children,
}: ModalFrameProps) {
  const layer = useLayer({ isOpen, onClose, label });
  const { backdropStyle, panel } = useModalMotion({
    isOpen,
    isFading: (isOpen ? settings.animationIn : settings.animationOut)?.startsWith('fade') ?? false,
    timeIn: settings.animationInTiming,
    timeOut: settings.animationOutTiming,
    backdropOpacity: settings.backdropOpacity ?? 0.5,
    onSwipe: settings.swipeDirection ? onClose : undefined,
  });

  return (
    <View {...layer} style={[StyleSheet.absoluteFill, !isOpen && styles.leaving]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]}>
        <Pressable aria-hidden tabIndex={-1} onPress={onClose} style={styles.fill} />
      </Animated.View>
      <AboveKeyboard style={[styles.fill, styles.room, style]}>
        <Animated.View {...panel} style={[panelStyle, panel.style]}>
          {children}
        </Animated.View>
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  room: { pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
  backdrop: { backgroundColor: '#000' },
});
