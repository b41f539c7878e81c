import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { ReviewItem } from '@/services/reviews/reviewLists';
import { useReviewApp } from '@/services/reviews/useReviewApp';
import { useReviewReactions } from '@/services/reviews/useReviewReactions';
import { useTheme } from '@/theme/theme';
import { nFormatter } from '@/utils/nFormatter';

interface ReviewReactionsProps extends Pick<ReviewItem, 'id' | 'totalLikes' | 'totalDislikes'> {
  productId: string;
}

/** The thumbs under a review, as far as the shop's review app counts them. */
export function ReviewReactions(review: ReviewReactionsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { can } = useReviewApp();
  const { counts, react, isReacting, ...given } = useReviewReactions({ ...review, type: 'review' });

  const thumb = (kind: 'likes' | 'dislikes', label: string) => {
    const color = given[kind] ? theme.button_background_color : theme.icon_color;
    return (
      <TouchableOpacity
        aria-label={`${label}, ${nFormatter(counts[kind])}`}
        accessibilityState={{ selected: given[kind] }}
        disabled={isReacting}
        onPress={() => react(kind)}
        style={styles.button}
      >
        <View style={kind === 'dislikes' && styles.down}>
          <Icon name="thumbs-up" size={15} color={color} />
        </View>
        <Typography color={color}>{nFormatter(counts[kind])}</Typography>
      </TouchableOpacity>
    );
  };
  return (
    <>
      {can.up_vote ? thumb('likes', t('product:like_review')) : null}
      {can.down_vote ? thumb('dislikes', t('product:dislike_review')) : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 50,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
  },
  down: { transform: [{ rotate: '180deg' }] },
});
