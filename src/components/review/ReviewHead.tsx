import { StyleSheet, View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Ratings } from '@/components/ui/Ratings';
import { Typography } from '@/components/ui/Typography';
import { dateTimeLocalize } from '@/i18n/dates';
import { useTranslation } from '@/i18n/translator';
import type { ReviewItem } from '@/services/reviews/reviewLists';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { Flag } from './Flag';

const initials = (author: string) =>
  author
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => [...word][0]?.toLocaleUpperCase())
    .join('');

type ReviewHeadProps = Pick<ReviewItem, 'author' | 'country' | 'createdAt' | 'rating'>;

/** Who wrote it, where and when, and the stars that they gave. */
export function ReviewHead({ author, country, createdAt, rating }: ReviewHeadProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const name = author || t('product:anonymous');
  const date = dateTimeLocalize(createdAt);
  return (
    <HStack gap={8}>
      <View style={[styles.avatar, { backgroundColor: theme.divide_color }]}>
        <Typography
          fontSize={12}
          fontWeight={600}
          color={readableOn(theme.divide_color, theme.button_background_color)}
        >
          {initials(name)}
        </Typography>
      </View>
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
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  writer: { flex: 1, gap: 4 },
});
