import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsOnScreen } from '@/components/core/blocks/shared/useIsOnScreen';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { Ground, toneOf } from '@/theme/Ground';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useCountdown } from '@/utils/useCountdown';
import { eventOf } from './eventOf';
import { TimeLeft } from './TimeLeft';

/** The time left of an event. Its block is on the screen for as long as the event runs. */
export default function CountdownTimer({ settings = {}, elements }: ElementProps) {
  const { parentBlockId, setStyle } = useBlockData();
  const { start, end } = eventOf(settings);
  const [untilStart] = useCountdown({ targetDate: start });
  const [untilEnd, left] = useCountdown({
    targetDate: end && end + 1000, // the last second is seen to run out
    // out of view nobody reads the seconds, but the block still goes when its event is over
    interval: useIsOnScreen() ? 1000 : 60_000,
  });
  const isRunning = Boolean(parentBlockId) && untilStart === 0 && untilEnd > 0;

  // not removed: the event may begin, or end, while the screen stays open
  useLayoutEffect(() => setStyle({ display: isRunning ? 'flex' : 'none' }), [isRunning, setStyle]);
  if (!isRunning) return null;

  const title = elements?.title?.settings;
  return (
    <View style={[parseStyleSetting(settings), styles.box]}>
      {title?.value ? (
        <Ground color={settings.background_color}>
          <TextElement settings={title} />
        </Ground>
      ) : null}
      <TimeLeft
        left={left}
        gap={Number(settings.gap) || 0}
        color={toneOf(settings.background_color) && settings.background_color}
        time={elements?.time?.settings}
        description={elements?.description?.settings}
      />
    </View>
  );
}

// its ground is round; cut round itself, it would cut into the title
const styles = StyleSheet.create({ box: { overflow: 'visible' } });
