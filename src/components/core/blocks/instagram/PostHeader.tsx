import { StyleSheet } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';

interface PostHeaderProps {
  /** The page in front, from 1. */
  current: number;
  /** Of an album. */
  total?: number;
  onClose: () => void;
}

export const HEADER_HEIGHT = 44;

export function PostHeader({ current, total, onClose }: PostHeaderProps) {
  const { t } = useTranslation();
  return (
    <HStack style={styles.header}>
      <TouchableOpacity aria-label={t('common:button_close')} onPress={onClose} style={styles.back}>
        <Icon name="chevron-left" size={24} color={colors.white} />
      </TouchableOpacity>
      {total ? (
        <Typography fontSize={16} fontWeight={500} color={colors.white}>
          {t('integrations:instagram_position', { current, total })}
        </Typography>
      ) : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, justifyContent: 'center' },
  back: {
    position: 'absolute',
    start: 6,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
