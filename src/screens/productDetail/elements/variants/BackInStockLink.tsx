import { StyleSheet } from 'react-native';
import { useProductDetail } from '@/components/product/productDetail/useProductDetail';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigateNow } from '@/routing/navigate';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { bareNumber } from '@/utils/shopifyId';

/** Where an app sends messages for it, people can ask to be told when a variant is back. */
export function BackInStockLink() {
  const { t } = useTranslation();
  const { productDetail, variants } = useProductDetail();
  const app = useIntegrations().integrationByCategory('back_in_stock')?.app_code;
  const isComplete = variants.every((variant) => variant.availableForSale);
  if (app !== 'back_in_stock_notify_me_duck' || isComplete) return null;

  const open = () =>
    navigateNow('BackInStockScreen', {
      product_title: productDetail?.title ?? '',
      product_id: bareNumber(productDetail?.id),
      variant_list: variants,
      type: 'whatsApp',
    });
  return (
    <TouchableOpacity onPress={open} hitSlop={12} style={styles.link}>
      <Typography fontWeight={700} colorVariant="primary">
        {t('integrations:is_out_of_stock')}
      </Typography>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
