import { StyleSheet } from 'react-native';
import { addToCartIcon } from '@/components/assets/icons';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import type { DesignSettings } from '@/stores/branding';
import { shadowStyles } from '@/theme/shadowStyles';
import { useTheme } from '@/theme/theme';
import { ActivityIndicator } from '../ActivityIndicator';

interface QuickAddProps {
  /** Tells which product the button is for. */
  title?: string;
  onPress: () => void;
  isLoading?: boolean;
  settings?: DesignSettings;
}

/** The round button on a card's picture. */
export function QuickAddToCartButton({ title, onPress, isLoading, settings }: QuickAddProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const { button_background_color: accent, button_text_color: contrast } = theme;
  const isSecondary = settings?.button_type === 'secondary';
  const color = isSecondary ? accent : contrast;
  return (
    <TouchableOpacity
      testID="addToCartButton"
      aria-label={[t('product:button_add_to_cart'), title].filter(Boolean).join(', ')}
      aria-busy={isLoading}
      disabled={isLoading}
      activeOpacity={0.8}
      hitSlop={6}
      onPress={onPress}
      style={[
        shadowStyles.boxShadow_2,
        styles.button,
        { backgroundColor: isSecondary ? contrast : accent, opacity: isLoading ? 0.8 : 1 },
      ]}
    >
      {isLoading ? (
        <ActivityIndicator size={16} color={color} style={styles.spinner} />
      ) : (
        <Icon xml={addToCartIcon} size={16} color={color} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 32,
    aspectRatio: 1,
    padding: 8,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: { transform: [{ scale: 0.8 }] },
});
