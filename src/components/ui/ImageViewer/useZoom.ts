import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const NEAREST = 5;
const TAPPED = 2.5;

interface Zoom {
  width: number;
  height: number;
  /** Proportions of the picture, which is drawn whole. */
  ratio: number;
  onZoom: (isZoomed: boolean) => void;
}

/** Enlarges a picture by pinch or double tap, around the fingers, and lets one finger move it. */
export function useZoom({ width, height, ratio, onZoom }: Zoom) {
  const [isZoomed, setZoomed] = useState(false);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const before = useSharedValue({ scale: 1, x: 0, y: 0 });

  const fitted = {
    width: Math.min(width, height * ratio),
    height: Math.min(height, width / ratio),
  };
  /** Keeps the picture's edges outside of the screen's. */
  const inside = (wanted: number, size: number, room: number, enlarged: number) => {
    'worklet';
    const most = Math.max(0, (size * enlarged - room) / 2);
    return Math.min(most, Math.max(-most, wanted));
  };
  const remember = () => {
    'worklet';
    before.set({ scale: scale.get(), x: x.get(), y: y.get() });
  };
  const tellZoom = (enlarged: number) => {
    setZoomed(enlarged > 1);
    onZoom(enlarged > 1);
  };
  const glideTo = (enlarged: number, toX: number, toY: number) => {
    'worklet';
    scale.set(withTiming(enlarged));
    x.set(withTiming(inside(toX, fitted.width, width, enlarged)));
    y.set(withTiming(inside(toY, fitted.height, height, enlarged)));
    scheduleOnRN(tellZoom, enlarged);
  };

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate(({ scale: spread, focalX, focalY }) => {
      const { scale: from, x: fromX, y: fromY } = before.get();
      const enlarged = Math.min(NEAREST, Math.max(0.8, from * spread));
      const [overX, overY] = [focalX - width / 2, focalY - height / 2];
      scale.set(enlarged);
      x.set(overX - ((overX - fromX) * enlarged) / from);
      y.set(overY - ((overY - fromY) * enlarged) / from);
    })
    .onEnd(() => {
      const enlarged = scale.get() < 1.05 ? 1 : scale.get();
      glideTo(enlarged, x.get(), y.get());
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((tap) => {
      const enlarged = scale.get() > 1 ? 1 : TAPPED;
      const away = 1 - enlarged;
      glideTo(enlarged, (tap.x - width / 2) * away, (tap.y - height / 2) * away);
    });
  const move = Gesture.Pan()
    .enabled(isZoomed)
    .onStart(remember)
    .onUpdate(({ translationX, translationY }) => {
      const from = before.get();
      x.set(inside(from.x + translationX, fitted.width, width, from.scale));
      y.set(inside(from.y + translationY, fitted.height, height, from.scale));
    });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return { isZoomed, style, gesture: Gesture.Race(doubleTap, Gesture.Simultaneous(pinch, move)) };
}
