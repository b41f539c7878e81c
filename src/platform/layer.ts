import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { BackHandler } from 'react-native';

interface Layer {
  isOpen: boolean;
  onClose: () => void;
  /** Without it a browser names the layer after its heading, or else after its first words. */
  label?: string;
}

let open = 0;
const watchers = new Set<() => void>();
const count = (change: number) => {
  open += change;
  watchers.forEach((tell) => tell());
};
const watch = (tell: () => void) => {
  watchers.add(tell);
  return () => void watchers.delete(tell);
};

/**
 * What lies over the page: a sheet, a modal or a dialog. The back button closes the newest one.
 * The result belongs on the view that holds all of it, the backdrop included.
 */
export function useLayer({ isOpen, onClose, label }: Layer) {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isOpen) return undefined;
    count(1);
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    return () => {
      back.remove();
      count(-1);
    };
  }, [isOpen]);
  return {
    accessibilityViewIsModal: isOpen,
    onAccessibilityEscape: onClose,
    accessibilityLabel: label,
  };
}

/** For the view that holds the page: a screen reader must not wander behind an open layer. */
export function usePageBehind() {
  const isCovered = useSyncExternalStore(watch, () => open > 0);
  return { importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto' } as const;
}
