import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { LayerPortal } from '@/components/ui/LayerPortal';
import { Typography } from '@/components/ui/Typography';
import { useLayer } from '@/platform/layer';
import { colors } from '@/theme/palette';
import { AlbumPages } from './AlbumPages';
import { Caption } from './Caption';
import { HEADER_HEIGHT, PostHeader } from './PostHeader';
import { useInstagramMedia, type InstagramMedia } from './useInstagramMedia';
import { usePullAway } from './usePullAway';

interface InstagramMediaDetailProps extends InstagramMedia {
  onClose: () => void;
}

/** A post over the full screen. An album is swiped through; a long pull up or down closes it. */
export const InstagramMediaDetail = (props: InstagramMediaDetailProps) => (
  <LayerPortal>
    <Viewer {...props} />
  </LayerPortal>
);

const FADE = { duration: 200 };
/** The name and two lines of the caption. */
const FOOTER_HEIGHT = 84;

function Viewer({ onClose, ...post }: InstagramMediaDetailProps) {
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const top = insets.top + HEADER_HEIGHT;
  const bottom = insets.bottom || 48;

  const album = useInstagramMedia(
    post.id,
    post.media_type === 'CAROUSEL_ALBUM' || Boolean(post.children_count),
  );
  const pages = album.media?.length ? album.media : [post];
  const isLoading = Boolean(post.children_count) && !album.media && album.isFetching;
  const [index, setIndex] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const caption = pages[index]?.caption || post.caption;

  const shown = useSharedValue(0);
  const appearing = useAnimatedStyle(() => ({ opacity: shown.get() }));
  useEffect(() => shown.set(withTiming(1, FADE)), [shown]);
  const close = () => {
    shown.set(withTiming(0, FADE));
    setTimeout(onClose, FADE.duration);
  };
  const layer = useLayer({ isOpen: true, onClose: close });
  const { gesture, moved, faded, alone } = usePullAway(height, close);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, appearing]}>
      <View {...layer} style={styles.fill}>
        <GestureDetector gesture={gesture} touchAction="pan-x">
          <Animated.View style={[StyleSheet.absoluteFill, styles.dark, faded]}>
            {isLoading ? (
              <ActivityIndicator size={28} color={colors.white} style={styles.fill} />
            ) : (
              <Animated.View style={[styles.fill, { paddingTop: top }, moved]}>
                <AlbumPages
                  pages={pages}
                  height={height - top - bottom - FOOTER_HEIGHT}
                  index={index}
                  onTurn={(next) => {
                    setIndex(next);
                    setOpen(false);
                  }}
                />
              </Animated.View>
            )}
          </Animated.View>
        </GestureDetector>
        {isOpen && (
          <LinearGradient colors={SHADE} style={[StyleSheet.absoluteFill, styles.shade]} />
        )}

        <Animated.View style={[styles.texts, { top: insets.top }, alone]}>
          <PostHeader current={index + 1} total={post.children_count} onClose={close} />
        </Animated.View>
        <Animated.View style={[styles.texts, styles.footer, { bottom }, alone]}>
          <HStack gap={8}>
            <Icon name="user" size={24} color={colors.white} />
            <Typography fontWeight={600} color={colors.white}>
              {post.username}
            </Typography>
          </HStack>
          {caption ? (
            <Caption
              key={caption}
              text={caption}
              isOpen={isOpen}
              onToggle={() => setOpen(!isOpen)}
            />
          ) : null}
        </Animated.View>
      </View>
    </Animated.View>
  );
}

const SHADE = [
  'rgba(0, 0, 0, 0)',
  'rgba(0, 0, 0, 0.38)',
  'rgba(0, 0, 0, 0.56)',
  'rgba(0, 0, 0, 0.8)',
] as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dark: { backgroundColor: 'rgba(51, 51, 51, 1)' },
  shade: { pointerEvents: 'none' },
  texts: { position: 'absolute', start: 0, end: 0, pointerEvents: 'box-none' },
  footer: { paddingHorizontal: 16, gap: 8 },
});
