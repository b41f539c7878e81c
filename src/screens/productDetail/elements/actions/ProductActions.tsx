import { StyleSheet, View } from 'react-native';
import { QuantityButton } from '@/components/cart/QuantityButton';
import type { ElementProps } from '@/components/core/engine/registry';
import { useProductDetailStore } from '@/components/product/productDetail/productDetailStore';
import { ButtonAddToCart } from '@/components/product/purchase/ButtonAddToCart';
import { ButtonBuyNow } from '@/components/product/purchase/ButtonBuyNow';
import { ButtonMakeOffer } from '@/components/product/purchase/ButtonMakeOffer';
import { Purchasable } from '@/components/product/purchase/Purchasable';

/** The purchase buttons among the page's blocks, in the order of the design. */
export default function ProductActions({ elements = {} }: ElementProps) {
  const [hasProduct] = useProductDetailStore((state) => Boolean(state.productDetail));
  const [quantity, set] = useProductDetailStore((state) => state.quantity);
  if (!hasProduct) return null;

  const draw = (name: string) => {
    if (name === 'add_to_cart') return <ButtonAddToCart key={name} {...elements} />;
    if (name !== 'buy_now') return null;
    return <ButtonBuyNow key={name} buyNowSettings={elements.buy_now?.settings} />;
  };
  return (
    <View style={styles.column}>
      <QuantityButton
        quantity={quantity}
        onChangeQuantity={(picked) => set({ quantity: picked })}
      />
      <View style={styles.buttons}>
        <Purchasable>
          {Object.keys(elements).map(draw)}
          <ButtonMakeOffer />
        </Purchasable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 24 }, buttons: { gap: 8 } });
