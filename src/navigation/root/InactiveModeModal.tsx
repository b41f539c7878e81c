import NiceModal from '@ebay/nice-modal-react';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { Image } from '@/components/ui/Image';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { isPublishedBuild } from '@/config/config';
import { useTranslation } from '@/i18n/translator';
import { exitPreviewMode } from '@/services/shop/exitPreviewMode';
import type { ShopInfo } from '@/stores/shopInfo';

/** Stands in the place of a shop whose merchant has switched its app off. */
export const InactiveModeModal = NiceModal.create(({ shopInfo }: { shopInfo: ShopInfo }) => {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const frame = useRef<WrapperNiceModalRef>(null);
  const hasLeft = useRef(false);
  const { inactive_mode, shop } = shopInfo;
  const { icon, title, description } = inactive_mode?.info ?? {};

  // A shopper has nowhere else to go, a merchant has other shops.
  const leave = () => {
    if (isPublishedBuild() || hasLeft.current) return;
    hasLeft.current = true; // the frame calls again once it is closed, when another shop may be open
    exitPreviewMode('clear');
    frame.current?.closeModal();
  };

  return (
    <WrapperNiceModal
      ref={frame}
      fullScreen
      onClose={leave}
      modalProps={{ swipeDirection: undefined, animationIn: 'fadeIn', animationOut: 'fadeOut' }}
      customStyles={{ modalBody: styles.body }}
    >
      <LinearGradient colors={['#FDF6EC', '#EEF2FB']} style={StyleSheet.absoluteFill} />
      <View style={[styles.circle, styles.topCircle]} />
      <View style={[styles.circle, styles.bottomCircle]} />
      <View style={styles.notice}>
        {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
        <Typography role="heading" fontSize={22} fontWeight={600} textAlign="center" color={INK}>
          {title || t('home:empty_maintain')}
        </Typography>
        <Typography fontSize={15} lineHeight={22} textAlign="center" color={INK}>
          {description ||
            t('home:empty_maintain_description', { merchant_email: shop?.email ?? '' })}
        </Typography>
      </View>
      {!isPublishedBuild() && (
        <Button
          fullWidth
          variant="outline"
          textColor={INK}
          title={t('zudovod:button_exit_preview_mode')}
          onPress={leave}
          style={{ borderColor: INK, marginBottom: insets.bottom || 24 }}
        />
      )}
    </WrapperNiceModal>
  );
});

/** The notice keeps its own light colours, whatever the merchant's are. */
const INK = '#212121';

const styles = StyleSheet.create({
  body: { marginHorizontal: 0, marginTop: 0, marginBottom: 0, paddingHorizontal: 24 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  icon: { width: 100, height: 115, marginBottom: 12 },
  circle: { position: 'absolute', borderRadius: 999, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  topCircle: { width: 280, height: 280, top: -80, end: -90 },
  bottomCircle: { width: 360, height: 360, bottom: -160, start: -120 },
});
