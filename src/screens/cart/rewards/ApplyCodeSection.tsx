import { StyleSheet, View } from 'react-native';
import { useBottomInset } from '@/components/tabBar/useBottomInset';
import { Button } from '@/components/ui/Button';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { MergedDiscountCode } from '@/services/cart/types';
import type { DesignElement } from '@/stores/branding';
import { shadowStyles } from '@/theme/shadowStyles';
import { useTheme } from '@/theme/theme';
import { CodeChips } from '../elements/actions/CodeChips';

interface ApplyCodeSectionProps {
  /** The design of the cart's panel. */
  design?: DesignElement;
  codes: MergedDiscountCode[];
  disabled: boolean;
  isLoading: boolean;
  onRemove: (code: string) => void;
  onApply: () => void;
}

/** What the cart will have, and the button that gives it to it. */
export function ApplyCodeSection({
  design,
  codes,
  disabled,
  isLoading,
  ...on
}: ApplyCodeSectionProps) {
  const { t } = useTranslation();
  const { theme, darkMode } = useTheme();
  const bottom = useBottomInset();
  return (
    <View
      style={[
        styles.panel,
        shadowStyles.boxShadow,
        { backgroundColor: darkMode ? theme.background : '#FFFFFF', paddingBottom: bottom + 16 },
      ]}
    >
      <View style={styles.codes}>
        <Typography>
          {t('integrations:vouchers_applied', { number: codes.length })}
          {' :'}
        </Typography>
        <CodeChips
          codes={codes}
          look={design?.elements?.promotion?.settings}
          padding={16}
          disabled={isLoading}
          onRemove={on.onRemove}
        />
      </View>
      <Button
        fullWidth
        title={t('integrations:button_apply')}
        disabled={disabled}
        isLoading={isLoading}
        onPress={on.onApply}
        style={styles.apply}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  codes: { gap: 4 },
  apply: { minHeight: 44 },
});
