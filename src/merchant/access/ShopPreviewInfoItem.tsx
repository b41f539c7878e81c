import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Image } from '@/components/ui/Image';
import { Typography } from '@/components/ui/Typography';
import type { PreviewShop } from '@/stores/shopPreview';
import { colors } from '@/theme/palette';

/** Who a shop on the merchant's list is. One that was only signed in to has but its domain yet. */
export function ShopPreviewInfoItem({
  shopDomain,
  shopName,
  shopEmail,
  shopURL,
  shopLogo,
}: PreviewShop) {
  const address = shopURL || (shopName ? '' : shopDomain);
  return (
    <HStack gap={12}>
      <Image source={shopLogo} resizeMode="contain" style={styles.logo} />
      <View style={styles.texts}>
        <Typography numberOfLines={1} fontWeight={700} color={colors.gray1000} style={styles.name}>
          {shopName || shopDomain}
        </Typography>
        {shopEmail ? (
          <Typography fontSize={12} numberOfLines={1} color={colors.gray800}>
            {shopEmail}
          </Typography>
        ) : null}
        {address ? (
          <View style={styles.chip}>
            <Typography fontSize={12} numberOfLines={1} color={colors.blue700}>
              {address}
            </Typography>
          </View>
        ) : null}
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  logo: { width: 70, height: 70, borderRadius: 8, borderWidth: 1, borderColor: colors.gray300 },
  texts: { flex: 1, gap: 4, alignItems: 'flex-start' },
  name: { paddingEnd: 24 },
  chip: {
    maxWidth: '100%',
    borderRadius: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    backgroundColor: colors.blue100,
  },
});
