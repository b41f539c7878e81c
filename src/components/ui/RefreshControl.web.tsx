import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type RefreshControlProps,
  type ViewInstance,
} from 'react-native';
import { swallowClick } from '@/platform/swallowClick.web';
import { useTheme } from '@/theme/theme';

const ENOUGH = 50;

/** Pull to refresh by finger or mouse. The list, handed over as the child, moves down with the pull. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  colors,
  style,
  children,
}: RefreshControlProps) {
  const { theme } = useTheme();
  const box = useRef<ViewInstance>(null);
  const [pulled, setPulled] = useState(0);
  const mayPull = useEffectEvent(() => enabled && !refreshing);
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= ENOUGH) onRefresh?.();
  });

  useEffect(
    () =>
      watchPull(box.current as unknown as HTMLElement, {
        mayPull: () => mayPull(),
        pull: setPulled,
        release: (distance) => release(distance),
      }),
    [],
  );

  const height = refreshing ? ENOUGH : pulled;
  return (
    <View ref={box} style={[style, styles.box]}>
      <View style={[styles.spinner, { height }]}>
        {height > 0 && (
          <ActivityIndicator
            color={tintColor ?? colors?.[0] ?? theme.button_background_color}
            animating={refreshing || pulled >= ENOUGH}
            hidesWhenStopped={false}
          />
        )}
      </View>
      {children}
    </View>
  );
}

interface Pull {
  mayPull: () => boolean;
  pull: (distance: number) => void;
  release: (distance: number) => void;
}

function watchPull(node: HTMLElement, { mayPull, pull, release }: Pull) {
  let start: { x: number; y: number } | undefined;
  let distance = 0;

  const begin = ({ clientX: x, clientY: y }: Touch | MouseEvent) => {
    distance = 0;
    start = mayPull() && (node.lastElementChild?.scrollTop ?? 0) <= 0 ? { x, y } : undefined;
  };
  const move = ({ clientX, clientY }: Touch | MouseEvent, event: Event) => {
    if (!start) return;
    const [across, down] = [Math.abs(clientX - start.x), clientY - start.y];
    if (distance === 0 && Math.max(across, Math.abs(down)) < 8) return;
    // a motion that begins upwards or sideways belongs to the list
    if (distance === 0 && down <= across) start = undefined;
    else {
      if (event.cancelable) event.preventDefault();
      distance = Math.min(90, Math.max(1, down / 2));
      pull(distance);
    }
  };
  const end = () => {
    if (start && distance > 0) release(distance);
    start = undefined;
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  const active = { signal, passive: false };
  const first = (event: TouchEvent) => event.touches[0] as Touch;
  node.addEventListener('touchstart', (event) => begin(first(event)), { signal, passive: true });
  node.addEventListener('touchmove', (event) => move(first(event), event), active);
  node.addEventListener('touchend', end, { signal });
  node.addEventListener('touchcancel', end, { signal });
  // marked text would be carried off, and no "mouseup" follow
  node.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  node.addEventListener('mousedown', (event) => event.button === 0 && begin(event), { signal });
  window.addEventListener('mousemove', (event) => event.buttons && move(event, event), active);
  window.addEventListener(
    'mouseup',
    () => {
      if (start && distance > 0) swallowClick();
      end();
    },
    { signal },
  );
  return () => listeners.abort();
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  spinner: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
