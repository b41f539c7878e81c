import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Ratings } from '@/components/ui/Ratings';
import { Separator } from '@/components/ui/Separator';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { Product } from '@/services/products/types';
import { metafieldRating } from '@/services/reviews/metafieldRating';
import type { ProductRatingSummary } from '@/services/reviews/reviewApi';
import { useReviewApp } from '@/services/reviews/useReviewApp';
import { nFormatter } from '@/utils/nFormatter';
import { recordsOf } from '@/utils/records';
import { RatingBar } from './RatingBar';

interface ReviewOverallProps {
  product: Product;
  ratings?: ProductRatingSummary;
  isLoading: boolean;
  /** Whether somebody has written: then an average of none is one that could not be read. */
  hasReviews: boolean;
}
const STARS = [5, 4, 3, 2, 1];

/** The average of all ratings, and how many gave each number of stars. */
export function ReviewOverall({ product, ratings, isLoading, hasReviews }: ReviewOverallProps) {
  const { t } = useTranslation();
  const inProduct = metafieldRating(useReviewApp().app, product.metafields);
  if (isLoading) return <OverallSkeleton />;

  const average = Number(ratings?.averageRating || inProduct?.rating) || 0;
  const count = Number(ratings?.totalRating || inProduct?.ratingCount) || 0;
  const details = recordsOf<{ starRating: number; total: number }>(ratings?.ratingDetails);
  const totalOf = (stars: number) =>
    Number(details.find(({ starRating }) => Number(starRating) === stars)?.total) || 0;
  if (!average && hasReviews) return null;
  /** Some apps tell the average alone. */
  const isSpreadKnown = count === 0 || STARS.some((stars) => totalOf(stars) > 0);
  return (
    <HStack gap={16} style={styles.row}>
      <View style={styles.average}>
        <Typography fontSize={24} fontWeight={600}>
          {Number(average.toFixed(1))}
          <Typography fontSize={12} colorVariant="tertiary">
            {' / 5'}
          </Typography>
        </Typography>
        <Ratings accessible={false} rating={average} width={100} />
        <Typography fontSize={12} colorVariant="tertiary">
          {nFormatter(count)} {t('integrations:ratings')}
        </Typography>
      </View>
      {isSpreadKnown ? (
        <>
          <Separator vertical />
          <View style={styles.bars}>
            {STARS.map((stars) => (
              <RatingBar
                key={stars}
                ratingStar={stars}
                ratingStarCount={totalOf(stars)}
                totalRatingCount={count}
              />
            ))}
          </View>
        </>
      ) : null}
    </HStack>
  );
}

/** Stands for both halves while they are on their way. */
export const OverallSkeleton = () => (
  <SkeletonContainer borderRadius={3}>
    <SkeletonItem flexDirection="row" alignItems="center" gap={24} paddingTop={16}>
      <SkeletonItem alignItems="center" gap={8} padding={4}>
        <SkeletonItem width={55} height={25} />
        <SkeletonItem width={88} height={18} />
        <SkeletonItem width={66} height={18} />
      </SkeletonItem>
      <SkeletonItem gap={8}>
        {STARS.map((stars) => (
          <SkeletonItem key={stars} width={stars % 2 ? 223 : 144} height={8} />
        ))}
      </SkeletonItem>
    </SkeletonItem>
  </SkeletonContainer>
);

const styles = StyleSheet.create({
  // large texts leave the bars no room beside them
  row: { flexWrap: 'wrap', justifyContent: 'center', paddingTop: 16 },
  average: { alignItems: 'center', gap: 8 },
  bars: { flexGrow: 1, flexBasis: 130 },
});
