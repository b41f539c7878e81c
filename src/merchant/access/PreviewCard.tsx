import NiceModal from '@ebay/nice-modal-react';
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Card } from '@/components/ui/Card';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { PreviewShop } from '@/stores/shopPreview';
import { colors } from '@/theme/palette';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { dashboardOutlineIcon, editIcon, eyeOutlineIcon } from '../icons';
import { removeShop } from '../services/removeShop';
import { PreviewModeSheet } from './PreviewModeSheet';
import { ShopPreviewInfoItem } from './ShopPreviewInfoItem';
import type { SignInTarget, Way } from './useOpenShop';

interface PreviewCardProps {
  shop: PreviewShop;
  /** A shop is being opened, this one or another. */
  isBusy: boolean;
  /** The way into this shop that is under way. */
  opening?: Way;
  onPreview: (shop: PreviewShop, mode?: PreviewShop['mode']) => void;
  onOpenTab: (shop: PreviewShop, tab: SignInTarget) => void;
}

const ways = [
  { way: 'preview', title: 'zudovod:button_preview', icon: eyeOutlineIcon },
  { way: 'AppDesignScreen', title: 'zudovod:button_edit', icon: editIcon },
  { way: 'DashboardScreen', title: 'zudovod:button_dashboard', icon: dashboardOutlineIcon },
] as const;

/** A shop on the merchant's list, with the ways into it. A long press on "Preview" asks which design to show. */
export const PreviewCard = memo(function PreviewCard({
  shop,
  isBusy,
  opening,
  onPreview,
  onOpenTab,
}: PreviewCardProps) {
  const { t } = useTranslation();
  const remove = () => {
    const { shopDomain, shopEmail } = shop;
    void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_DELETE_APP, {
      store_domain: shopDomain ?? undefined,
      email: shopEmail,
    });
    removeShop(shopDomain ?? '');
  };
  const chooseMode = async () => {
    const mode = await NiceModal.show(PreviewModeSheet);
    onPreview(shop, mode as PreviewShop['mode']);
  };

  return (
    <Card style={styles.card}>
      <ShopPreviewInfoItem {...shop} />
      <TouchableOpacity
        aria-label={`${t('zudovod:button_remove')}: ${shop.shopName ?? shop.shopDomain}`}
        disabled={Boolean(opening)}
        hitSlop={10}
        onPress={remove}
        style={styles.remove}
      >
        <Icon name="close" size={24} color={colors.gray700} />
      </TouchableOpacity>
      <HStack gap={0} style={styles.ways}>
        {ways.map(({ way, title, icon }, index) => (
          <TouchableOpacity
            key={way}
            testID={way === 'preview' ? 'PreviewButton' : undefined}
            aria-busy={opening === way}
            disabled={isBusy}
            onPress={() => (way === 'preview' ? onPreview(shop) : onOpenTab(shop, way))}
            onLongPress={way === 'preview' ? chooseMode : undefined}
            style={[styles.way, index > 0 && styles.divided]}
          >
            <View style={styles.icon}>
              {opening === way ? (
                <ActivityIndicator size={20} color={colors.gray1000} />
              ) : (
                <Icon xml={icon} size={20} color={colors.gray1000} />
              )}
            </View>
            <Typography fontSize={13} textAlign="center" color={colors.gray1000}>
              {t(title)}
            </Typography>
          </TouchableOpacity>
        ))}
      </HStack>
    </Card>
  );
});

const line = { borderColor: colors.gray300 };
const styles = StyleSheet.create({
  card: { marginBottom: 16, paddingBottom: 0 },
  remove: { position: 'absolute', top: 0, end: 0 },
  ways: { ...line, borderTopWidth: 1, marginTop: 16, marginHorizontal: -16, alignItems: 'stretch' },
  way: {
    flex: 1,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 8,
  },
  divided: { ...line, borderStartWidth: 1 },
  icon: { height: 20, justifyContent: 'center' },
});
