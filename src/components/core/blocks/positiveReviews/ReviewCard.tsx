import { StyleSheet, View } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';
import { Ratings } from '@/components/ui/Ratings';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { dayLocalize } from '@/i18n/dates';
import { navigateInApp } from '@/routing/designLinks';
import { Ground } from '@/theme/Ground';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';

export interface PraisingReview {
  product_id?: string | number;
  product_thumbnail?: string;
  product_name?: string;
  rating?: number | string;
  content?: string;
  user_name?: string;
  created_at?: string;
}

interface ReviewCardProps extends ElementProps {
  review: PraisingReview;
}

/** A review with its product and its writer; a press opens the product. */
export function ReviewCard({ review, settings = {}, elements = {} }: ReviewCardProps) {
  const { theme } = useTheme();
  const { show_product_info, show_review, show_user_info } = settings;
  const { product_id: id, product_thumbnail, product_name, user_name } = review;
  const date = dayLocalize(review.created_at, 'MMM DD, YYYY');
  const textLook = (part: string, size?: number, weight?: number) => {
    const { font_size, font_weight } = elements[part]?.settings ?? {};
    return { fontSize: Number(font_size) || size, fontWeight: font_weight || weight };
  };

  const productColor = elements.product_info?.settings?.background_color;
  const open = () => navigateInApp({ redirectPage: 'product', redirectId: String(id) });
  return (
    <TouchableOpacity
      disabled={!id}
      onPress={id ? open : undefined}
      style={[
        styles.card,
        { backgroundColor: theme.block_background_color, borderColor: theme.divide_color },
        parseStyleSetting(settings),
        styles.width,
      ]}
    >
      <Ground color={settings.background_color}>
        {show_product_info ? (
          <Ground color={productColor}>
            <HStack
              style={
                productColor && [
                  styles.product,
                  { backgroundColor: productColor, borderRadius: (theme.border_radius ?? 0) / 2 },
                ]
              }
            >
              <Image source={product_thumbnail} style={styles.thumbnail} />
              <Typography
                {...textLook('product_info', 12, 600)}
                colorVariant="primary"
                numberOfLines={1}
                style={styles.name}
              >
                {product_name}
              </Typography>
            </HStack>
          </Ground>
        ) : null}
        {show_review ? (
          <View style={styles.review}>
            <HStack gap={8}>
              <Ratings accessible={false} rating={Number(review.rating)} width={80} />
              <Icon name="circle-check" size={16} color="#00AB56" />
            </HStack>
            <Typography {...textLook('review', 14, 400)} colorVariant="primary" numberOfLines={3}>
              {review.content}
            </Typography>
          </View>
        ) : null}
        {show_user_info ? (
          <View style={styles.user}>
            <Typography {...textLook('user_info', undefined, 600)} colorVariant="primary">
              {user_name}
            </Typography>
            {date ? (
              <Typography {...textLook('data_info')} colorVariant="secondary">
                {date}
              </Typography>
            ) : null}
          </View>
        ) : null}
      </Ground>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, borderWidth: 1, boxShadow: '0 8px 8px rgba(0, 0, 0, 0.04)' },
  width: { width: 280, gap: 10 },
  product: { padding: 4 },
  thumbnail: { width: 24, height: 24, borderRadius: 4 },
  name: { flexShrink: 1, textTransform: 'uppercase' },
  review: { gap: 8 },
  user: { gap: 2, marginTop: 'auto' },
});
