import { NavigationContext } from '@react-navigation/native';
import { useIsFetching } from '@tanstack/react-query';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import { ActivityIndicator } from '@/components/product/ActivityIndicator';
import { useProductDetailStore } from '@/components/product/productDetail/productDetailStore';
import { Image } from '@/components/ui/Image';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { SCREEN_WIDTH } from '@/config/constants';
import { useTranslation } from '@/i18n/translator';
import { replace } from '@/routing/navigate';
import { queryClient } from '@/services/clients/queryClient';
import { productsQueryService } from '@/services/products/productsQueryService';
import { toast } from '@/stores/toast';
import { useTheme } from '@/theme/theme';
import type { SwatchLink } from './swatchGroups';

interface ProductDetailSwatchItemProps {
  item: SwatchLink;
  gap: number;
}

const IN_A_ROW = 5;

/** One color of the article. A press puts its page in the place of this one. */
export function ProductDetailSwatchItem({ item, gap }: ProductDetailSwatchItemProps) {
  const { handle, image } = item;
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = use(NavigationContext);
  const { parentBlockSettings } = useBlockData();
  const [shown] = useProductDetailStore((state) => state.productDetail?.handle);
  const query = productsQueryService.getProductDetail(handle);
  const isLoading = useIsFetching({ queryKey: query.queryKey }) > 0;

  const padding = Number(parentBlockSettings.padding_horizontal) || 0;
  const side = (SCREEN_WIDTH - 2 * padding - (IN_A_ROW - 1) * gap) / IN_A_ROW;

  const open = async () => {
    const answer = await queryClient.fetchQuery(query).catch(() => undefined);
    if (!navigation?.isFocused()) return; // the shopper has gone elsewhere meanwhile
    if (answer?.data.data.product) {
      replace('ProductDetailScreen', { productId: handle, productIdType: 'handle' });
      return;
    }
    const message = answer ? t('product:product_not_available') : t('common:no_connection_hint');
    toast.show({ message, variant: 'danger' });
  };

  return (
    <TouchableOpacity
      accessibilityLabel={handle.replaceAll('-', ' ')}
      aria-selected={handle === shown}
      disabled={handle === shown}
      onPress={open}
      style={[
        styles.frame,
        { width: side, height: side },
        { borderColor: handle === shown ? theme.text : theme.divide_color },
      ]}
    >
      <Image source={image} style={styles.picture} />
      {isLoading ? (
        <View style={styles.spinner}>
          <ActivityIndicator size="small" />
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 2, borderRadius: 4, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
