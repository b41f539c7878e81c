import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/translator';
import { useLayer } from '@/platform/layer';
import { Icon } from '../Icon';
import { LayerPortal } from '../LayerPortal';
import { TouchableOpacity } from '../TouchableOpacity';
import { Typography } from '../Typography';
import { Page } from './Page';
import { Pager } from './Pager';

interface ImageViewerProps {
  images: string[];
  /** The picture it opens on. */
  index?: number;
  visible: boolean;
  onClose: () => void;
  /** Drawn over the lower edge, with the position of the picture in view. */
  footer?: (index: number) => ReactNode;
}

/** Pictures over the full screen: swipe for the next, pinch or tap twice to enlarge, pull down to close. */
export const ImageViewer = ({ visible, ...props }: ImageViewerProps) =>
  visible && props.images.length > 0 ? (
    <LayerPortal>
      <Viewer {...props} />
    </LayerPortal>
  ) : null;

const FADE = { duration: 200 };

function Viewer({
  images,
  index: first = 0,
  onClose,
  footer = (index) => <Position index={index} count={images.length} />,
}: Omit<ImageViewerProps, 'visible'>) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const [index, setIndex] = useState(first);

  const shown = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: shown.get() }));
  useEffect(() => shown.set(withTiming(1, FADE)), [shown]);
  const close = () => {
    shown.set(withTiming(0, FADE));
    setTimeout(onClose, FADE.duration);
  };
  const layer = useLayer({ isOpen: true, onClose: close });

  return (
    <Animated.View style={[StyleSheet.absoluteFill, fading]}>
      <View {...layer} style={styles.fill}>
        <Pager
          data={images}
          index={index}
          onTurn={setIndex}
          onClose={close}
          renderPage={(address, _place, picture) => <Page address={address} {...picture} />}
        />
        <View style={[styles.footer, { bottom: insets.bottom + 16 }]}>{footer(index)}</View>
        <TouchableOpacity
          aria-label={t('common:button_close')}
          onPress={close}
          style={[styles.close, { top: insets.top + 8 }]}
        >
          <Icon name="close-outline" size={24} color="#FFFFFF" />
        </TouchableOpacity>
      </View>
    </Animated.View>
  );
}

const Position = ({ index, count }: { index: number; count: number }) =>
  count > 1 ? (
    <Typography color="#FFFFFF" style={styles.position}>
      {index + 1} / {count}
    </Typography>
  ) : null;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: {
    position: 'absolute',
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  // readable over a bright picture too
  position: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: '#0008',
  },
  close: {
    position: 'absolute',
    borderRadius: 22,
    backgroundColor: '#0008',
    start: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
