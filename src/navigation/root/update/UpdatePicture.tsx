import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { Typography } from '@/components/ui/Typography';
import { useTheme } from '@/theme/theme';

interface UpdatePictureProps {
  phase: 'offer' | 'downloading' | 'done';
  percent?: number;
}

const SIZE = 160;
/** Milliseconds. */
const ONE_TURN = 3000;
const TOOTH = 'M-2.4 -10.5h4.8l.9 4h-6.6z';

/** A cogwheel in a ring, which turns while the update is on its way; then a tick. */
export function UpdatePicture({ phase, percent = 0 }: UpdatePictureProps) {
  const { theme } = useTheme();
  const accent = theme.button_background_color || theme.text;
  if (phase === 'done') {
    return (
      <Svg aria-hidden width={SIZE} height={SIZE} viewBox="0 0 80 80">
        <Circle cx={40} cy={40} r={36} fill={accent} opacity={0.12} />
        <Circle cx={40} cy={40} r={26} fill={accent} />
        <Path d="m29 41 8 8 15-17" fill="none" stroke={theme.background} strokeWidth={5} />
      </Svg>
    );
  }
  const isTurning = phase === 'downloading';
  return (
    <View style={styles.frame}>
      <Ring isTurning={isTurning} color={accent} track={theme.divide_color} />
      {isTurning ? (
        <View
          accessible
          role="progressbar"
          aria-label="Download"
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={percent}
        >
          <Typography fontSize={32} fontWeight={600} maxFontSizeMultiplier={1.5}>
            {percent}
            <Typography fontSize={18}>%</Typography>
          </Typography>
        </View>
      ) : (
        <Svg aria-hidden width={72} height={72} viewBox="-12 -12 24 24">
          {[0, 45, 90, 135, 180, 225, 270, 315].map((angle) => (
            <Path key={angle} d={TOOTH} fill={accent} transform={`rotate(${angle})`} />
          ))}
          <Circle r={5.5} fill="none" stroke={accent} strokeWidth={4} />
        </Svg>
      )}
    </View>
  );
}

function Ring({ isTurning, color, track }: { isTurning: boolean; color: string; track?: string }) {
  const turn = useSharedValue(0);
  useEffect(() => {
    if (!isTurning) return undefined;
    turn.set(withRepeat(withTiming(360, { duration: ONE_TURN, easing: Easing.linear }), -1));
    return () => {
      cancelAnimation(turn);
      turn.set(0);
    };
  }, [isTurning, turn]);
  const rotation = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, rotation]}>
      <Svg aria-hidden width={SIZE} height={SIZE} viewBox="0 0 80 80">
        <Circle cx={40} cy={40} r={36} fill="none" stroke={track} strokeWidth={3} />
        <Path d="M40 4a36 36 0 0 1 36 36" fill="none" stroke={color} strokeWidth={3} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
