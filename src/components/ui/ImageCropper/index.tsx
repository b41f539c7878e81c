import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { Image as Picture } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/translator';
import { useLayer } from '@/platform/layer';
import { cutPhoto, type Photo, type PhotoLimit } from '@/platform/photos';
import { colors } from '@/theme/palette';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { LayerPortal } from '../LayerPortal';
import { TouchableOpacity } from '../TouchableOpacity';
import { Typography } from '../Typography';
import { turn, WHOLE } from './area';
import { CropFrame } from './CropFrame';

interface CropperProps {
  photo: Photo;
  limit?: PhotoLimit;
  onDone: (photo?: Photo) => void;
}

function Cropper({ photo, limit, onDone }: CropperProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const [room, setRoom] = useState<LayoutRectangle>();
  const [ratio, setRatio] = useState<number>();
  const [quarters, setQuarters] = useState(0);
  const [area, setArea] = useState(WHOLE);
  const [isCutting, setCutting] = useState(false);
  const [isUnreadable, setUnreadable] = useState(false);
  const layer = useLayer({ isOpen: true, onClose: () => onDone() });

  const isTurned = quarters % 2 === 1;
  const seen = (isTurned ? 1 / (ratio ?? 1) : ratio) ?? 1;
  const width = room ? Math.min(room.width, room.height * seen) : 0;
  const height = width / seen;

  const finish = async () => {
    setCutting(true);
    try {
      onDone(await cutPhoto(photo, quarters, area, limit));
    } catch {
      setUnreadable(true);
      setCutting(false);
    }
  };

  return (
    <View
      {...layer}
      style={[StyleSheet.absoluteFill, styles.screen, { paddingTop: insets.top + 24 }]}
    >
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        <View style={{ width, height }}>
          <Picture
            source={photo.path}
            testID="photo"
            accessibilityLabel=""
            onError={() => setUnreadable(true)}
            onLoad={({ source }) => setRatio(source.width / source.height || 1)}
            style={[
              styles.picture,
              ratio !== undefined && styles.ground,
              isTurned
                ? {
                    width: height,
                    height: width,
                    left: (width - height) / 2,
                    top: (height - width) / 2,
                  }
                : { width, height },
              { transform: [{ rotate: `${quarters * 90}deg` }] },
            ]}
          />
          {ratio ? (
            <CropFrame width={width} height={height} area={area} onChange={setArea} />
          ) : null}
        </View>
      </View>
      {isUnreadable ? (
        <Typography role="alert" color="#FFFFFF" textAlign="center">
          {t('zudovod:unreadable_photo')}
        </Typography>
      ) : null}
      <View style={[styles.bar, { paddingBottom: insets.bottom + 16 }]}>
        <Button
          variant="plain"
          textColor="#FFFFFF"
          title={t('zudovod:button_cancel')}
          onPress={() => onDone()}
        />
        <TouchableOpacity
          aria-label={t('zudovod:button_rotate')}
          style={styles.turn}
          onPress={() => {
            setQuarters((quarters + 1) % 4);
            setArea(turn(area));
          }}
        >
          <Icon xml={TURN_ICON} size={24} xmlProps={{ fill: 'none', color: '#FFFFFF' }} />
        </TouchableOpacity>
        <Button
          title={t('zudovod:button_done')}
          disabled={!ratio || isUnreadable}
          isLoading={isCutting}
          onPress={() => void finish()}
        />
      </View>
    </View>
  );
}

const TURN_ICON =
  '<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"><path d="M20 12a8 8 0 1 1-2.3-5.7L20 8.5"/><path d="M20 4v4.5h-4.5"/></svg>';

const ManagedCropper = NiceModal.create((given: Pick<CropperProps, 'photo' | 'limit'>) => {
  const modal = useModal();
  return (
    <LayerPortal>
      <Cropper
        {...given}
        onDone={(cut) => {
          modal.resolve(cut);
          modal.remove();
        }}
      />
    </LayerPortal>
  );
});

/** Lets a person turn a photo and choose a part of it; nothing when they cancel. */
export const cropPhoto = (photo: Photo, limit?: PhotoLimit): Promise<Photo | undefined> =>
  NiceModal.show(ManagedCropper, { photo, limit });

const styles = StyleSheet.create({
  screen: { backgroundColor: '#000000' },
  room: { flex: 1, marginHorizontal: 24, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
  // most logos are transparent around their letters, which may be as black as the screen, or white
  ground: { backgroundColor: colors.gray700 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 24,
  },
  turn: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
