import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/translator';
import { useTheme } from '@/theme/theme';
import type { Paging } from '@/utils/usePaging';
import { Button } from './Button';
import { Typography } from './Typography';

interface EndOfListProps extends Pick<Paging, 'isComing' | 'retry'> {
  /** Of the words and the spinner, where they don't stand on the page's own ground. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Below the rows of a list: more are on their way, or could not be read. */
export function EndOfList({ isComing, retry, color, style }: EndOfListProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  if (isComing)
    return (
      <ActivityIndicator
        size={30}
        color={color ?? (theme.button_background_color || theme.text)}
        style={[styles.end, style]}
      />
    );
  if (!retry) return null;
  return (
    <View style={[styles.end, style]}>
      <Typography textAlign="center" accessibilityRole="alert" color={color}>
        {t('common:next_failed')}
      </Typography>
      <Button title={t('common:button_try_again')} onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({ end: { alignItems: 'center', gap: 12, paddingVertical: 16 } });
