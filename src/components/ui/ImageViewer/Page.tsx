import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Image } from '../Image';
import { isOnCdn, withWidth } from '../Image/sizedAddress';
import { useTouchAction } from './browser';
import { useZoom } from './useZoom';

export interface PageProps {
  address: string;
  width: number;
  height: number;
  /** How far a finger has pulled the picture up or down. */
  pulled: SharedValue<number>;
  onZoom: (isZoomed: boolean) => void;
  onClose: () => void;
}

const SHARP_WHEN_ENLARGED = 1600;
const FAR_ENOUGH = 120;

export function Page({ address, width, height, pulled, onZoom, onClose }: PageProps) {
  const [ratio, setRatio] = useState(1);
  const { isZoomed, style, gesture } = useZoom({ width, height, ratio, onZoom });
  const box = useRef<ViewInstance>(null);
  useTouchAction(box, isZoomed ? 'none' : 'pan-x');

  const pull = Gesture.Pan()
    .enabled(!isZoomed)
    .activeOffsetY([-12, 12])
    .failOffsetX([-16, 16])
    .onUpdate(({ translationY }) => pulled.set(translationY))
    .onEnd(({ translationY, velocityY }) => {
      if (Math.abs(translationY + velocityY / 10) > FAR_ENOUGH) scheduleOnRN(onClose);
      else pulled.set(withTiming(0));
    });

  return (
    <GestureDetector gesture={Gesture.Race(pull, gesture)} touchAction="pan-x">
      <View ref={box} collapsable={false} style={[styles.page, { width, height }]}>
        <Animated.View style={[StyleSheet.absoluteFill, style]}>
          <Image
            source={isOnCdn(address) ? withWidth(address, SHARP_WHEN_ENLARGED) : address}
            resizeMode="contain"
            showSkeleton={false}
            style={styles.fill}
            onLoad={({ source }) => setRatio(source.width / source.height || 1)}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ page: { overflow: 'hidden' }, fill: { flex: 1 } });
