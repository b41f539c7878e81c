import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CartActionChevronRightIcon } from '@/components/assets/icons';
import { TextElement } from '@/components/core/engine/TextElement';
import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import type { ParamsOf } from '@/routing/routeParams';
import { useParams } from '@/routing/useParams';
import { useCartActions } from '@/services/cart/useCartActions';
import { useCartCodes } from '@/services/cart/useCartCodes';
import { useLoyaltyApp } from '@/services/loyalty/useLoyaltyApp';
import type { DesignElement } from '@/stores/branding';
import { useTheme } from '@/theme/theme';
import { CodeChips } from './CodeChips';
import type { FontSettings } from './fontSettings';
import { useEnterCode } from './useEnterCode';

interface PromoCodeProps extends DesignElement {
  fontSettings: FontSettings;
}

/** The discounts of the cart, and the way to enter a code. */
export function PromoCode({ fontSettings, settings = {}, elements = {} }: PromoCodeProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { cartId } = useParams('CartScreen');
  const navigation = useNavigation();
  const { hasLoyaltyApp } = useLoyaltyApp();
  const { applyDiscountCode } = useCartActions(cartId);
  const codes = useCartCodes(cartId);
  const [isRemoving, setRemoving] = useState(false);

  const enterCode = useEnterCode(cartId);
  /** Above the cart as it stands, which may be another than the shopper's. */
  const chooseRewards = () =>
    navigation.dispatch(
      StackActions.push('CartRewardScreen', {
        cartId,
        cartActionsSetting: { settings, elements },
      } satisfies ParamsOf<'CartRewardScreen'>),
    );
  const remove = async (inputDiscountCode: string) => {
    setRemoving(true);
    await applyDiscountCode({ action: 'remove', payload: { inputDiscountCode } });
    setRemoving(false);
  };

  const padding = Number(settings.padding_horizontal) || 0;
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
          onPress={hasLoyaltyApp ? chooseRewards : enterCode}
        />
      </View>
      <CodeChips
        codes={codes}
        look={elements.promotion?.settings}
        padding={padding}
        disabled={isRemoving}
        onRemove={(code) => void remove(code)}
      />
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
  // large letters have no room beside each other
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
