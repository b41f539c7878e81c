import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mountToastHost, type ToastOptions } from '@/stores/toast';
import { getUniqueId } from '@/utils/getUniqueId';
import { ToastItem } from './ToastItem';

const GAP = 16;
/** How far the first toast's cross has to lie below the middle of the icons in the page's header. */
const BELOW_ICONS = 16;

interface ToastProps {
  /** What toasts leave open is taken from here. */
  options?: Partial<ToastOptions>;
  /** For the card of every toast. */
  style?: StyleProp<ViewStyle>;
}

interface ShownToast {
  toastId: string;
  options: ToastOptions;
  height: number;
  isLeaving?: boolean;
}

/** The place where toasts appear. What covers it, such as a modal, mounts one of its own and gets them. */
export function Toast({ options, style }: ToastProps) {
  const [toasts, setToasts] = useState<ShownToast[]>([]);
  const insets = useSafeAreaInsets();

  const change = (id: string, next: Partial<ShownToast>) =>
    setToasts((all) => all.map((toast) => (toast.toastId === id ? { ...toast, ...next } : toast)));

  useEffect(
    () =>
      mountToastHost({
        show: (shown) =>
          setToasts((all) => [...all, { toastId: getUniqueId(), options: shown, height: 46 }]),
        close: () =>
          setToasts((all) => {
            const newest = all.findLast(({ isLeaving }) => !isLeaving);
            return all.map((toast) => (toast === newest ? { ...toast, isLeaving: true } : toast));
          }),
      }),
    [],
  );

  const waiting = toasts.filter(({ isLeaving }) => !isLeaving);
  return (
    <View style={styles.host}>
      {toasts.map((toast) => {
        const index = waiting.indexOf(toast);
        const above = waiting.slice(0, Math.max(index, 0));
        const shown = { ...options, ...toast.options };
        const first = shown.topOffset ?? (insets.top || 8) + BELOW_ICONS;
        return (
          <ToastItem
            {...shown}
            key={toast.toastId}
            toastId={toast.toastId}
            index={index}
            isNewest={toast === waiting.at(-1)}
            top={above.reduce((top, { height }) => top + height + GAP, first)}
            onMeasure={(id, height) => change(id, { height })}
            onDismiss={(id) => change(id, { isLeaving: true })}
            onClose={(id) => setToasts((all) => all.filter(({ toastId }) => toastId !== id))}
            style={style}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // as a sheet's style: written into the element, it would block every press in a browser
  host: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
