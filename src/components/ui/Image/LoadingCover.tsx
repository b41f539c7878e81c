import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useLingering } from '@/utils/useLingering';
import { SkeletonContainer, SkeletonItem } from '../Skeleton';

const FADE = 200;

/** The skeleton over a picture that is on its way; it fades out before it goes. */
export function LoadingCover({ isShown }: { isShown: boolean }) {
  const isThere = useLingering(isShown, FADE);
  if (!isThere) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fading, { opacity: isShown ? 1 : 0 }]}>
      <SkeletonContainer style={styles.fill}>
        <SkeletonItem flex={1} borderRadius={0} />
      </SkeletonContainer>
    </Animated.View>
  );
}

const fading = { transitionProperty: 'opacity', transitionDuration: FADE } as const;
const styles = StyleSheet.create({ fill: { flex: 1 } });
