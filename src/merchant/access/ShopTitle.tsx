import { View, type ViewStyle } from 'react-native';
import { Typography, type TypographyProps } from '@/components/ui/Typography';
import { useShopPreviewStore, type PreviewShop } from '@/stores/shopPreview';
import { colors } from '@/theme/palette';

/** Letters of a name that every phone has room for. */
const SEEN = 20;
const startOf = ({ shopName }: PreviewShop) => shopName?.slice(0, SEEN);

interface ShopTitleProps extends Pick<TypographyProps, 'fontSize' | 'fontWeight'> {
  shop: PreviewShop;
  style: ViewStyle;
}

/**
 * A shop's name, and its address where other listed shops seem to have the same one: a brand has a shop for each
 * country, and new ones are called "My Store".
 */
export function ShopTitle({ shop, style, ...look }: ShopTitleProps) {
  const { shopDomain, shopName, shopURL } = shop;
  const hasDouble = useShopPreviewStore(({ previewList }) =>
    previewList.some((each) => each.shopDomain !== shopDomain && startOf(each) === startOf(shop)),
  );
  return (
    <View style={style}>
      <Typography {...look} numberOfLines={1} color={colors.gray1000}>
        {shopName || shopDomain}
      </Typography>
      {shopName && hasDouble ? (
        <Typography fontSize={12} numberOfLines={1} color={colors.gray800}>
          {shopURL || shopDomain}
        </Typography>
      ) : null}
    </View>
  );
}
