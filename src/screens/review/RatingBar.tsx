import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { HStack } from '@/components/ui/HStack';
import { Ratings } from '@/components/ui/Ratings';
import { Typography } from '@/components/ui/Typography';
import { useTheme } from '@/theme/theme';
import { nFormatter } from '@/utils/nFormatter';

interface RatingBarProps {
  ratingStar: number;
  /** How many gave so many stars. */
  ratingStarCount: number;
  totalRatingCount: number;
}
const FILLING = { duration: 500, easing: Easing.bezier(0.15, 0.89, 0.2, 0.99) };

/** One number of stars, and its share of all ratings as a bar. */
export function RatingBar({ ratingStar, ratingStarCount, totalRatingCount }: RatingBarProps) {
  const { theme } = useTheme();
  const share = totalRatingCount > 0 ? Math.min(1, ratingStarCount / totalRatingCount) : 0;
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(share, FILLING)), [shown, share]);
  const fill = useAnimatedStyle(() => ({ width: `${shown.get() * 100}%` }));
  return (
    <HStack gap={8}>
      <Ratings rating={ratingStar} width={60} />
      <View style={[styles.track, { backgroundColor: theme.divide_color }]}>
        <Animated.View
          style={[styles.fill, { backgroundColor: theme.tertiary_text_color }, fill]}
        />
      </View>
      <Typography fontSize={12} colorVariant="tertiary" textAlign="right" style={styles.count}>
        {nFormatter(ratingStarCount)}
      </Typography>
    </HStack>
  );
}

const styles = StyleSheet.create({
  track: { flex: 1, maxWidth: 115, height: 4, borderRadius: 4, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 4 },
  count: { minWidth: 24, marginStart: 'auto' },
});
