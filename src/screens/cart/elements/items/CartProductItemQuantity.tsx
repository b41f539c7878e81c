import { useIsMutating } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { minusIcon, plusIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { TextInput } from '@/components/ui/TextInput';
import { useTranslation } from '@/i18n/translator';
import { cartMutationKeys } from '@/services/cart/cartQueryService';
import type { DesignElement } from '@/stores/branding';
import { useTheme, type Theme } from '@/theme/theme';

interface CartProductItemQuantityProps extends DesignElement {
  defaultQuantity?: number;
  minQuantity?: number;
  disabledMinus?: boolean;
  disabledPlus?: boolean;
  /** Of what there are so many; said before "quantity". */
  name?: string;
  onChangeQuantity: (quantity: number) => void;
  /** A quantity of 0 was asked for. */
  onRemove: () => void;
}

/** Milliseconds after the last digit. */
const TYPING = 300;

const frameOf = (type: unknown, theme: Theme) => {
  if (type === 'button') return { borderRadius: theme.border_radius };
  if (type !== 'outline') return undefined;
  return {
    height: 40,
    borderWidth: 1,
    borderColor: theme.divide_color,
    borderRadius: theme.button_border_radius,
  };
};

/** Lines change one request at a time, wherever in the app it began. */
function useIsBusy() {
  const updates = useIsMutating({ mutationKey: cartMutationKeys.cartLinesUpdate() });
  const removals = useIsMutating({ mutationKey: cartMutationKeys.cartLinesRemove() });
  return updates + removals > 0;
}

/** What is being typed; it counts after a short pause. */
function useTyping(finish: (quantity: number) => void) {
  const [typed, setTyped] = useState<string>();
  const handOver = () => {
    setTyped(undefined);
    if (typed) finish(Number(typed));
  };
  const pause = useEffectEvent(handOver);
  useEffect(() => {
    if (!typed) return undefined; // an emptied field waits for more
    const timer = setTimeout(() => pause(), TYPING);
    return () => clearTimeout(timer);
  }, [typed]);
  return { typed, setTyped, handOver };
}

/** One more, one less, or typed. */
export function CartProductItemQuantity({
  settings,
  elements,
  defaultQuantity = 0,
  minQuantity = 0,
  disabledMinus = false,
  disabledPlus = false,
  name = '',
  onChangeQuantity,
  onRemove,
}: CartProductItemQuantityProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isBusy = useIsBusy();
  const change = (quantity: number) => {
    if (quantity === 0) onRemove();
    else if (quantity !== defaultQuantity) onChangeQuantity(quantity);
  };
  const { typed, setTyped, handOver } = useTyping(change);

  const selector = elements?.selector?.settings;
  const look = elements?.quantity?.settings?.button_type;
  const height = Number(selector?.height) || 40;
  const label = [name, t('product:quantity')].filter(Boolean).join(', ');
  const step = (by: 1 | -1) => ({
    variant: selector?.button_type,
    showBackground: Boolean(selector?.background_opacity),
    hitSlop: (44 - height) / 2,
    'aria-label': `${label} ${by > 0 ? '+1' : '−1'}`,
    // Not disabled: the keyboard's focus would be lost at every press.
    'aria-busy': isBusy,
    onPress: () => {
      if (!isBusy) change(defaultQuantity + by);
    },
    style: [
      styles.step,
      { width: height, height },
      selector?.button_border === false && styles.bare,
      isBusy && styles.busy,
    ],
  });

  return (
    <HStack
      gap={Number(settings?.gap) || 0}
      style={[styles.row, frameOf(settings?.button_type, theme)]}
    >
      <Button
        {...step(-1)}
        icon={minusIcon}
        disabled={disabledMinus || defaultQuantity <= minQuantity}
      />
      <View
        style={[
          styles.field,
          { height, borderRadius: theme.border_radius },
          frameOf(look, theme),
          look === 'plain' && styles.narrow,
          isBusy && styles.locked,
        ]}
      >
        <TextInput
          accessibilityLabel={label}
          type="number"
          keyboardType="number-pad"
          maxLength={6}
          value={typed ?? String(defaultQuantity)}
          onChangeValue={setTyped}
          onBlur={handOver}
          inputStyle={[styles.frame, { height }]}
          style={styles.number}
        />
      </View>
      <Button {...step(1)} icon={plusIcon} disabled={disabledPlus} />
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-start' },
  step: { paddingHorizontal: 0 },
  bare: { borderWidth: 0 },
  busy: { opacity: 0.5 },
  field: { width: 50, justifyContent: 'center' },
  narrow: { width: 40 },
  locked: { opacity: 0.5, pointerEvents: 'none' },
  frame: {
    minHeight: 0,
    borderWidth: 0,
    paddingHorizontal: 0,
    backgroundColor: 'transparent',
  },
  number: { textAlign: 'center' },
});
