import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';
import { useLayer } from '@/platform/layer';

/** Holds a sheet with its backdrop, and marks it as the top layer from when it comes until it goes. */
export function createSheetLayer(onClose: () => void) {
  const useIsUp = create(() => ({ isUp: false }));
  const SheetLayer = ({ children }: { children?: ReactNode }) => {
    const layer = useLayer({ isOpen: useIsUp().isUp, onClose });
    return (
      <View {...layer} style={styles.layer}>
        {children}
      </View>
    );
  };
  return { SheetLayer, setUp: (isUp: boolean) => useIsUp.setState({ isUp }) };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
