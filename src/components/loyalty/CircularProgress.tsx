import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedProps,
  useAnimatedReaction,
  type SharedValue,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { Typography } from '@/components/ui/Typography';
import { formatLoyaltyPoints } from '@/services/loyalty/pointTexts';
import { useTheme } from '@/theme/theme';
import { BadgeIcon } from './BadgeIcon';

interface LoyaltyBaseCircularProgressProps {
  /** Half the side of the square that the ring stands in. */
  radius: number;
  strokeWidth: number;
  /** The filled part, from 0 to 1. */
  end: SharedValue<number>;
  strokeColor?: string;
  progressColor?: string;
  /** A number in the middle, which may run. */
  displayValue?: SharedValue<number>;
  valueColor?: string;
  text?: string;
  textColor?: string;
  /** The address of an icon over the text. */
  iconUri?: string;
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** Room around the ring. */
const MARGIN = 10;

/** A ring that fills clockwise from its top. */
export function LoyaltyBaseCircularProgress({
  radius,
  strokeWidth,
  end,
  strokeColor = 'rgba(180,180,180,0.2)',
  progressColor = '#747474',
  displayValue,
  valueColor = '#000',
  text,
  textColor,
  iconUri,
}: LoyaltyBaseCircularProgressProps) {
  const { theme } = useTheme();
  const side = 2 * radius;
  const inner = Math.max(0, radius - strokeWidth - MARGIN);
  const length = 2 * Math.PI * inner;
  const top = radius - inner;
  const circle = {
    d: `M${radius} ${top}a${inner} ${inner} 0 0 1 0 ${2 * inner}a${inner} ${inner} 0 0 1 0 ${-2 * inner}`,
    fill: 'none',
    strokeWidth,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  const filled = useAnimatedProps(() => {
    const part = Math.min(1, Math.max(0, end.get()));
    // the round ends of a stroke without length would leave a dot
    return { strokeDashoffset: length * (1 - part), strokeOpacity: part > 0 ? 1 : 0 };
  }, [length]);

  return (
    <View style={[styles.box, { width: side, height: side }]}>
      <Svg width={side} height={side} aria-hidden>
        <Path {...circle} stroke={strokeColor} />
        <AnimatedPath
          {...circle}
          stroke={progressColor}
          strokeDasharray={[length, length]}
          animatedProps={filled}
        />
      </Svg>
      <View style={[StyleSheet.absoluteFill, styles.middle, { padding: top + strokeWidth }]}>
        {displayValue && <RunningNumber value={displayValue} color={valueColor} />}
        {iconUri && <BadgeIcon icon={iconUri} />}
        {text ? (
          <Typography
            fontSize={12}
            numberOfLines={2}
            maxFontSizeMultiplier={1.5}
            textAlign="center"
            color={textColor ?? theme.button_text_color}
          >
            {text}
          </Typography>
        ) : null}
      </View>
    </View>
  );
}

/** Redraws by itself, so that a running number costs its surroundings nothing. */
function RunningNumber({ value, color }: { value: SharedValue<number>; color: string }) {
  const [shown, setShown] = useState(() => Math.round(value.get()));
  useAnimatedReaction(
    () => Math.round(value.get()),
    (now, before) => {
      if (now !== before) scheduleOnRN(setShown, now);
    },
  );
  return (
    <Typography
      fontSize={24}
      fontWeight={700}
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={1.5}
    >
      {formatLoyaltyPoints(shown)}
    </Typography>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: -15 },
  middle: { alignItems: 'center', justifyContent: 'center', gap: 5 },
});
