import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import type { ReviewItem } from '@/services/reviews/reviewLists';
import { ReviewFoot } from './ReviewFoot';
import { ReviewHead } from './ReviewHead';
import { ReviewPhotos } from './ReviewPhotos';
import { ReviewReactions } from './ReviewReactions';
import { ReviewText } from './ReviewText';

interface ReviewComponentProps extends ReviewItem {
  type: 'review' | 'question';
  productId: string;
}

/** One review or question, with its photos, the shop's answer and what others think of it. */
export const ReviewComponent = memo(function ReviewComponent({
  type,
  productId,
  title,
  content,
  images,
  reply,
  ...review
}: ReviewComponentProps) {
  return (
    <View style={styles.review}>
      <ReviewHead {...review} />
      {title || content ? (
        <View style={styles.words}>
          {title ? (
            <Typography fontWeight={600} numberOfLines={1}>
              {title}
            </Typography>
          ) : null}
          {content ? <ReviewText text={content} /> : null}
        </View>
      ) : null}
      {images.length > 0 ? <ReviewPhotos images={images} /> : null}
      {reply || type === 'review' ? (
        <ReviewFoot reply={reply}>
          {type === 'review' ? <ReviewReactions {...review} productId={productId} /> : null}
        </ReviewFoot>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  review: { gap: 10, paddingVertical: 12 },
  words: { gap: 4 },
});
