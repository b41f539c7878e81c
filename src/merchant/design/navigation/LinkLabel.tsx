import { StyleSheet } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { linkIcon } from '../../icons';

interface LinkLabelProps {
  /** Where the entry leads; nothing when its collection is gone. */
  label?: string;
  disabled: boolean;
  onPress: () => void;
}

/** Below the title of a side menu's entry. */
export function LinkLabel({ label, disabled, onPress }: LinkLabelProps) {
  const { t } = useTranslation();
  if (label === '') return null; // it only holds other entries, or is still being looked up
  if (label === undefined)
    return (
      <HStack>
        <Icon xml={linkIcon} color={colors.red700} />
        <Typography numberOfLines={1} fontSize={12} color={colors.red700} style={styles.text}>
          {t('zudovod_design:inline_select_collection')}
        </Typography>
      </HStack>
    );
  return (
    // the pencil beside it does the same for who can't see the text
    <TouchableOpacity
      aria-hidden
      focusable={false}
      disabled={disabled}
      hitSlop={{ top: 4, bottom: 12 }}
      onPress={onPress}
    >
      <HStack>
        <Icon xml={linkIcon} color={colors.blue700} />
        <Typography numberOfLines={1} fontSize={12} color={colors.blue700} style={styles.text}>
          {label}
        </Typography>
      </HStack>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
