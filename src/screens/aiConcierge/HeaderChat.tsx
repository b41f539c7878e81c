import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { sparklesIcon } from '@/components/assets/firstIcons';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';

interface HeaderChatProps {
  isEmpty: boolean;
  /** Older messages are on their way. */
  isLoading: boolean;
  /** Given when earlier messages could not be read. */
  onRetry?: () => void;
}

/** Stands before the first message. */
export function HeaderChat({ isEmpty, isLoading, onRetry }: HeaderChatProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={[styles.head, isEmpty && styles.tall]}>
      <Icon xml={sparklesIcon} size={80} color={theme.button_background_color} />
      <Typography fontSize={20} fontWeight={600} textAlign="center">
        {isEmpty ? t('integrations:chat_start') : t('integrations:chat_title')}
      </Typography>
      {!isEmpty && (
        <Typography fontSize={12} colorVariant="secondary" textAlign="center">
          {t('integrations:chat_notice')}{' '}
          <Typography
            fontSize={12}
            color={readableOn(theme.screen_background_color, colors.blue700)}
          >
            {t('integrations:chat_learn_more')}
          </Typography>
        </Typography>
      )}
      {isLoading && <ActivityIndicator color={theme.button_background_color} />}
      {onRetry && (
        <>
          <Typography textAlign="center" accessibilityRole="alert">
            {t('integrations:chat_history_failed')}
          </Typography>
          <Button variant="secondary" title={t('common:button_try_again')} onPress={onRetry} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, paddingBottom: 24 },
  tall: { minHeight: 250, justifyContent: 'center' },
});
