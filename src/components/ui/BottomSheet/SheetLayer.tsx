import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';
import { useLayer } from '@/platform/layer';

/** Holds a sheet with its backdrop, and marks it as the top layer from when it comes until it goes. */
export function createSheetLayer(onClose: () => void) {
  const useSheet = create<{ isUp: boolean; label?: string }>(() => ({ isUp: false }));
  const SheetLayer = ({ children }: { children?: ReactNode }) => {
    const { isUp, label } = useSheet();
    const layer = useLayer({ isOpen: isUp, onClose, label });
    return (
      <View {...layer} style={styles.layer}>
        {children}
      </View>
    );
  };
  return { SheetLayer, setLayer: useSheet.setState };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
