import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/theme';
import { useLingering } from '@/utils/useLingering';
import { SkeletonContainer, SkeletonItem } from '../Skeleton';

/** Milliseconds that the picture takes to fade in over its cover. */
export const FADE = 300;
/** Most pictures come sooner. For them a moving skeleton would only cost the scrolling its time. */
const PATIENCE = 200;

/** Lies under a picture that is on its way: still at first, then a skeleton. */
export function LoadingCover({ isShown }: { isShown: boolean }) {
  const { theme } = useTheme();
  const isThere = useLingering(isShown, FADE);
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(setSlow, PATIENCE, true);
    return () => clearTimeout(timer);
  }, [isShown]);

  if (!isThere) return null;
  if (!isSlow)
    return (
      <View
        aria-hidden
        style={[StyleSheet.absoluteFill, { backgroundColor: theme.divide_color }]}
      />
    );
  return (
    <SkeletonContainer style={StyleSheet.absoluteFill}>
      <SkeletonItem flex={1} borderRadius={0} />
    </SkeletonContainer>
  );
}
