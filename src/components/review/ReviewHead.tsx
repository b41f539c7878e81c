import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Ratings } from '@/components/ui/Ratings';
import { Typography } from '@/components/ui/Typography';
import { dateTimeLocalize } from '@/i18n/dates';
import { useTranslation } from '@/i18n/translator';
import type { ReviewItem } from '@/services/reviews/reviewLists';
import { AuthorInitials } from './AuthorInitials';
import { Flag } from './Flag';

type ReviewHeadProps = Pick<ReviewItem, 'author' | 'country' | 'createdAt' | 'rating'>;

/** Who wrote it, where and when, and the stars that they gave. */
export function ReviewHead({ author, country, createdAt, rating }: ReviewHeadProps) {
  const { t } = useTranslation();
  const name = author || t('product:anonymous');
  const date = dateTimeLocalize(createdAt);
  return (
    <HStack gap={8}>
      <AuthorInitials name={name} />
      <View style={styles.writer}>
        <Typography fontWeight={600} numberOfLines={2}>
          {name}
        </Typography>
        {country || date ? (
          <HStack gap={8}>
            {country ? <Flag code={country} /> : null}
            <Typography fontSize={12} colorVariant="tertiary">
              {date}
            </Typography>
          </HStack>
        ) : null}
      </View>
      {rating ? <Ratings rating={rating} width={80} /> : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  writer: { flex: 1, gap: 4 },
});
