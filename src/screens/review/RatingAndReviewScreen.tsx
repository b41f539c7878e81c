import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ReviewComponent } from '@/components/review/ReviewComponent';
import { ReviewsSkeleton } from '@/components/review/ReviewsSkeleton';
import { Apology } from '@/components/ui/Apology';
import { Button } from '@/components/ui/Button';
import { EndOfList } from '@/components/ui/EndOfList';
import { FlatList } from '@/components/ui/FlatList';
import { Separator } from '@/components/ui/Separator';
import { Typography } from '@/components/ui/Typography';
import { useIsReady } from '@/components/ui/useIsReady';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useParams } from '@/routing/useParams';
import type { ReviewItem } from '@/services/reviews/reviewLists';
import { useReviewRating } from '@/services/reviews/useReviewRating';
import { useTheme } from '@/theme/theme';
import { OverallSkeleton, ReviewOverall } from './ReviewOverall';
import { ReviewSort } from './ReviewSort';

const keyOf = ({ id }: ReviewItem, index: number) => id || String(index);

/** All that people wrote about one product, or asked. */
export function RatingAndReviewScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { product, type = 'review' } = useParams('RatingAndReviewScreen');
  const productId = String(product?.id ?? '');
  const { can, productRatings, isLoadingRatings, ...lists } = useReviewRating(productId);
  const isReady = useIsReady();
  const isReviews = type === 'review';
  const { items, isLoading, paging, refetch } = lists[isReviews ? 'reviews' : 'questions'];

  const renderItem = ({ item }: ListRenderItemInfo<ReviewItem>) => (
    <ReviewComponent {...item} type={type} productId={productId} />
  );
  const nothing = () => {
    if (isLoading) return <ReviewsSkeleton />;
    if (refetch)
      return <Apology message={t('integrations:reviews_failed')} onRetry={() => void refetch()} />;
    return (
      <Typography colorVariant="secondary" textAlign="center" style={styles.empty}>
        {t(isReviews ? 'integrations:empty_reviews' : 'integrations:empty_questions')}
      </Typography>
    );
  };

  if (!isReady)
    return (
      <View style={styles.waiting}>
        {isReviews ? <OverallSkeleton /> : null}
        <ReviewsSkeleton />
      </View>
    );
  return (
    <>
      <FlatList
        data={items ?? []}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          isReviews && product ? (
            <View style={styles.header}>
              <ReviewOverall
                product={product}
                ratings={productRatings}
                isLoading={isLoadingRatings}
                hasReviews={Boolean(items?.length)}
              />
              {can.sort_reviews ? <ReviewSort /> : null}
            </View>
          ) : undefined
        }
        ListEmptyComponent={nothing()}
        ListFooterComponent={items && <EndOfList {...paging} />}
        onEndReached={paging.onEndReached}
        onEndReachedThreshold={1.5}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
      {can.create_review ? (
        <View
          style={[
            styles.bar,
            { backgroundColor: theme.background, paddingBottom: Math.max(bottom, 16) },
          ]}
        >
          <Button
            fullWidth
            title={t('integrations:button_write_review')}
            onPress={() => product && navigate('CreateReviewScreen', { product })}
          />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { paddingHorizontal: 16, gap: 16 },
  list: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  header: { gap: 16, paddingBottom: 8 },
  empty: { paddingVertical: 32 },
  bar: {
    paddingTop: 8,
    paddingHorizontal: 16,
    boxShadow: '0 -1px 4px rgba(0,0,0,0.09)',
  },
});
