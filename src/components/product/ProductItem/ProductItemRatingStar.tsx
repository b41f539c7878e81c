import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Ratings } from '@/components/ui/Ratings';
import { Typography } from '@/components/ui/Typography';
import type { ProductRating } from '@/services/products/types';
import { useTheme } from '@/theme/theme';
import { nFormatter } from '@/utils/nFormatter';
import { STARS_HEIGHT } from './textSizes';

interface RatingStarProps extends Partial<ProductRating> {
  style?: StyleProp<ViewStyle>;
}

/** A product's stars and how many people gave them; nothing before the first. */
export function ProductItemRatingStar({ rating, ratingCount, style }: RatingStarProps) {
  const { theme } = useTheme();
  if (!rating) return null;
  return (
    <HStack style={style}>
      <View style={styles.stars}>
        <Ratings accessible={false} rating={rating} />
      </View>
      {ratingCount ? (
        <Typography fontSize={12} lineHeight={16} color={theme.tertiary_text_color}>
          ({nFormatter(ratingCount, 1)})
        </Typography>
      ) : null}
    </HStack>
  );
}

const styles = StyleSheet.create({ stars: { width: '60%', maxWidth: 5 * STARS_HEIGHT } });
