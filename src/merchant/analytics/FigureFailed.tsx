import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { refetchFailed } from '@/services/clients/queryClient';
import { colors } from '@/theme/palette';

/** In the place of a figure that could not be read. One press asks again for all that the screen lacks. */
export function FigureFailed() {
  const { t } = useTranslation();
  return (
    <HStack gap={12} style={styles.row}>
      <Typography color={colors.gray800} style={styles.words}>
        {t('zudovod_analytics:figure_failed')}
      </Typography>
      <Button
        variant="plain"
        title={t('common:button_try_again')}
        textColor={colors.blue700}
        onPress={() => void refetchFailed()}
      />
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap' },
  words: { flexGrow: 1, flexShrink: 1 },
});
