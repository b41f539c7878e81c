import NiceModal from '@ebay/nice-modal-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CartActionChevronRightIcon, CartActionXIcon } from '@/components/assets/icons';
import { TextElement } from '@/components/core/engine/TextElement';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { useTranslation } from '@/i18n/translator';
import { useParams } from '@/routing/useParams';
import type { DiscountRequest } from '@/services/cart/discountCodes';
import { useCartActions } from '@/services/cart/useCartActions';
import { useCartData } from '@/services/cart/useCartData';
import type { DesignElement } from '@/stores/branding';
import { useTheme } from '@/theme/theme';
import { CartApplyDiscountModal } from './CartApplyDiscountModal';
import type { FontSettings } from './fontSettings';

export interface MergedDiscountCode {
  /** The code, or the title of a discount that applies by itself. */
  code: string;
  applicable: boolean;
  type?: 'discountAllocations';
}

function useMergedDiscountCodes(cartId?: string): MergedDiscountCode[] {
  const { applicableDiscountCodes = [], discountAllocations } = useCartData(cartId);
  const titles = discountAllocations.flatMap(({ title }) => title || []);
  return [
    ...applicableDiscountCodes,
    ...[...new Set(titles)].map((code) => ({
      code,
      applicable: true,
      type: 'discountAllocations' as const,
    })),
  ];
}

interface PromoCodeProps extends DesignElement {
  fontSettings: FontSettings;
}

/** The discounts of the cart, and the way to enter a code. */
export function PromoCode({ fontSettings, settings = {}, elements = {} }: PromoCodeProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { cartId } = useParams('CartScreen');
  const { applyDiscountCode } = useCartActions(cartId);
  const codes = useMergedDiscountCodes(cartId);
  const [isRemoving, setRemoving] = useState(false);
  const [refused, setRefused] = useState('');

  const enter = () =>
    void NiceModal.show(CartApplyDiscountModal, {
      code: refused,
      applyDiscountCode: async (request: DiscountRequest) => {
        const { status } = await applyDiscountCode(request);
        setRefused(status ? '' : (request.payload.inputDiscountCode ?? ''));
      },
    });
  const remove = async (inputDiscountCode: string) => {
    setRemoving(true);
    await applyDiscountCode({ action: 'remove', payload: { inputDiscountCode } });
    setRemoving(false);
  };

  const padding = Number(settings.padding_horizontal) || 0;
  const { code_background_opacity, code_button_border } = elements.promotion?.settings ?? {};
  const { font_size, font_weight } = fontSettings.value;
  return (
    <View>
      <View style={styles.row}>
        <TextElement
          settings={fontSettings.label}
          value="cart_checkout:promo_code"
          colorVariant="secondary"
        />
        <Button
          variant="plain"
          title={t('cart_checkout:enter_code')}
          textColor={theme.secondary_text_color}
          textStyle={{ fontSize: Number(font_size) || 14, fontWeight: font_weight || '400' }}
          iconRight={CartActionChevronRightIcon}
          gap={4}
          onPress={enter}
        />
      </View>
      {codes.length > 0 && (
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
              disabled={isRemoving || Boolean(type)}
              textColor={theme.primary_text_color}
              iconRight={type ? undefined : CartActionXIcon}
              gap={4}
              showBackground={Boolean(code_background_opacity)}
              onPress={() => void remove(code)}
              style={[
                styles.chip,
                { borderWidth: code_button_border ? 1 : 0 },
                !code_background_opacity && { backgroundColor: theme.divide_color },
              ]}
            />
          ))}
        </ScrollView>
      )}
      {settings.is_visible_divider ? (
        <View
          style={{
            height: 1,
            marginTop: padding,
            marginHorizontal: -padding,
            backgroundColor: theme.border,
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  codes: { marginTop: 4, marginBottom: -4 },
  list: { gap: 8, paddingVertical: 4 }, // room for the keyboard's focus
  chip: { height: 30, paddingHorizontal: 12 },
});
