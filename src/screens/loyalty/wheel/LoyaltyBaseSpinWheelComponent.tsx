import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { pause } from '@/utils/pause';
import { Knob } from './Knob';
import { SpinWheelBackground } from './SpinWheelBackground';
import { middleOf, restAngle } from './wheelAngles';

export interface SpinWheelRef {
  /** Turns the wheel until the item at this place rests under the pointer; done when that can be seen. */
  doSpinAnimate: (place: number) => Promise<void>;
}

interface SpinWheelProps<Item> {
  ref?: Ref<SpinWheelRef>;
  data: Item[];
  renderItem: (item: Item) => ReactNode;
  /** The wheel's width and height. */
  size: number;
  pieColors: string[];
  label: string;
}

/** Milliseconds. The last ones move the wheel by less than can be seen: it counts as at rest before. */
const SPIN = { duration: 10_000, seen: 8500 };
/** Without motion a moment is left to see where the wheel stands. */
const STILL = { duration: 0, seen: 1000 };

// The system moves the wheel, which stays smooth whatever our own code does meanwhile.
const turning = {
  transitionProperty: 'transform',
  transitionTimingFunction: cubicBezier(0.22, 1, 0.36, 1),
} as const;

/** From the rim to a label, and from there to the pointer's middle. */
const RIM = 20;
const HUB = 38;

/** A wheel of fortune under a pointer that stands still. */
export function LoyaltyBaseSpinWheelComponent<Item>({
  ref,
  data,
  renderItem,
  size,
  pieColors,
  label,
}: SpinWheelProps<Item>) {
  const [angle, setAngle] = useState(0);
  const { duration, seen } = useReducedMotion() ? STILL : SPIN;
  useImperativeHandle(ref, () => ({
    doSpinAnimate: (place) => {
      const chance = 2 * Math.random() - 1;
      setAngle((from) => restAngle({ place, count: data.length, from, chance }));
      return pause(seen);
    },
  }));

  const width = size / 2 - RIM - HUB;
  const box = { width, left: (size - width) / 2, top: (size - HEIGHT) / 2 };
  return (
    <View accessible role="img" aria-label={label} style={{ width: size, height: size }}>
      <Animated.View
        testID="wheel"
        style={[
          styles.layer,
          turning,
          { transitionDuration: duration, transform: [{ rotate: `${angle}deg` }] },
        ]}
      >
        <SpinWheelBackground size={size} count={data.length} pieColors={pieColors} />
        {data.map((item, place) => (
          <View
            key={place}
            testID={`label-${place}`}
            style={[
              styles.label,
              box,
              {
                transform: [
                  // read from the rim inwards
                  { rotate: `${middleOf(place, data.length) + 90}deg` },
                  { translateX: -HUB - width / 2 },
                ],
              },
            ]}
          >
            {renderItem(item)}
          </View>
        ))}
      </Animated.View>
      <View style={[styles.layer, styles.middle]}>
        <Knob size={36} />
      </View>
    </View>
  );
}

const HEIGHT = 50;

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0 },
  label: { position: 'absolute', height: HEIGHT, justifyContent: 'center' },
  middle: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
