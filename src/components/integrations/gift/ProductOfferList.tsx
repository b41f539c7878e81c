import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { KelvoOffer, KelvoOfferColors } from '@/services/integrations/kelvo/kelvoQueryService';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';

interface ProductOfferListProps {
  offers: KelvoOffer[];
  colors?: KelvoOfferColors | null;
}

/** The shop's offers. Those that the cart already meets stand out. */
export const ProductOfferList = ({ offers, colors }: ProductOfferListProps) => (
  <View style={styles.list}>
    {offers.map((offer, place) => (
      <ProductOffer key={offer.id ?? place} offer={offer} colors={colors} />
    ))}
  </View>
);

function ProductOffer({ offer, colors }: { offer: KelvoOffer; colors?: KelvoOfferColors | null }) {
  const { t } = useTranslation();
  const { title, success, gifts } = offer;
  const ground = colors?.offer_default_color || '#FFFFFF';
  const frame = {
    backgroundColor: ground,
    borderColor: colors?.offer_success_color || '#FFFFFF',
  };
  const { theme } = useTheme();
  const color = success ? readableOn(ground, theme.text) : undefined;
  return (
    <View
      accessible
      accessibilityLabel={[title, success && t('integrations:offer_met')]
        .filter(Boolean)
        .join(', ')}
      style={[styles.offer, success && styles.met, success && frame]}
    >
      <Image source={gifts?.[0]?.variants?.[0]?.thumbnail} style={styles.picture} />
      <Typography fontWeight={600} color={color} style={styles.title}>
        {title}
      </Typography>
      {success ? <Icon name="circle-check" size={20} color={color} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  met: { borderWidth: 1, borderRadius: 16, padding: 8 },
  picture: { width: 50, height: 50, borderRadius: 12 },
  title: { flex: 1 },
});
