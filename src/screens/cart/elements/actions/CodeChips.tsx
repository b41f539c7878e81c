import { StyleSheet } from 'react-native';
import { CartActionXIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { useTranslation } from '@/i18n/translator';
import type { MergedDiscountCode } from '@/services/cart/types';
import type { DesignElement } from '@/stores/branding';
import { useTheme } from '@/theme/theme';

interface CodeChipsProps {
  codes: MergedDiscountCode[];
  /** The settings of the panel's promotion element. */
  look?: DesignElement['settings'];
  /** The row reaches over it, out to the edges. */
  padding: number;
  disabled?: boolean;
  onRemove: (code: string) => void;
}

/** Discounts in a row. A code can be taken off, a discount that applies by itself can't. */
export function CodeChips({ codes, look = {}, padding, disabled, onRemove }: CodeChipsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  if (codes.length === 0) return null;
  return (
    <ScrollView
      horizontal
      testID="codes"
      style={[styles.codes, { marginHorizontal: -padding }]}
      contentContainerStyle={[styles.list, { paddingHorizontal: padding }]}
    >
      {codes.map(({ code, type }) => (
        <Button
          key={`${type} ${code}`}
          title={code}
          accessibilityLabel={type ? code : `${t('cart_checkout:button_remove')}, ${code}`}
          hitSlop={7}
          disabled={disabled || Boolean(type)}
          textColor={theme.primary_text_color}
          iconRight={type ? undefined : CartActionXIcon}
          gap={4}
          showBackground={Boolean(look.code_background_opacity)}
          onPress={() => onRemove(code)}
          style={[
            styles.chip,
            { borderWidth: look.code_button_border ? 1 : 0 },
            !look.code_background_opacity && { backgroundColor: theme.divide_color },
          ]}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  codes: { flexGrow: 0, marginTop: 4, marginBottom: -4 },
  list: { gap: 8, paddingVertical: 4 }, // room for the keyboard's focus
  chip: { height: 30, paddingHorizontal: 12 },
});
