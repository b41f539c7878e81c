import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Ratings } from '@/components/ui/Ratings';
import { Typography } from '@/components/ui/Typography';
import { dayjs } from '@/i18n/dates';
import type { ReviewItem } from '@/services/reviews/reviewLists';
import { useTheme } from '@/theme/theme';

const initials = (author: string) =>
  author
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => word.charAt(0).toLocaleUpperCase())
    .join('');

/** One review or question: who wrote it when, their stars, and the beginning of the text. */
export function ReviewComponent({ author, createdAt, rating, title, content }: ReviewItem) {
  const { theme } = useTheme();
  const name = author?.trim() || 'Anonymous';
  const date = dayjs(createdAt);
  return (
    <View style={styles.review}>
      <HStack gap={8}>
        <View style={[styles.avatar, { backgroundColor: theme.divide_color }]}>
          <Typography fontSize={12} fontWeight={600} colorVariant="secondary">
            {initials(name)}
          </Typography>
        </View>
        <View style={styles.writer}>
          <Typography fontWeight={600} numberOfLines={2}>
            {name}
          </Typography>
          {createdAt && date.isValid() ? (
            <Typography fontSize={12} colorVariant="tertiary">
              {date.format('ll')}
            </Typography>
          ) : null}
        </View>
        {rating ? <Ratings rating={rating} width={80} /> : null}
      </HStack>
      {title ? (
        <Typography fontWeight={600} numberOfLines={1}>
          {title}
        </Typography>
      ) : null}
      {content ? (
        <Typography lineHeight={20} numberOfLines={3}>
          {content}
        </Typography>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  review: { gap: 8, paddingVertical: 12 },
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  writer: { flex: 1 },
});
