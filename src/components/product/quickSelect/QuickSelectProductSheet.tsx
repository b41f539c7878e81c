import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { markPlace } from '@/routing/markPlace';
import { navigationRef } from '@/routing/navigationRef';
import { OfferedProduct } from '../productDetail/OfferedProduct';
import { useProductDetailSeed } from '../productDetail/useProductDetailSeed';
import { QuickSelectProduct, type QuickSelectProps } from './QuickSelectProduct';

/** Who opens the sheet is about to choose. */
const AWAITED = { bundlePage: 'awaited' } as const;

/** Puts a product with a choice to make into the cart, without leaving the list it stands in. */
export default NiceModal.create((props: QuickSelectProps) => {
  const { hide } = useModal();
  const seed = useProductDetailSeed();
  // Its buttons open screens: they would lie under it.
  useEffect(() => {
    const isStillHere = markPlace();
    return navigationRef.addListener('state', () => {
      if (!isStillHere()) void hide();
    });
  }, [hide]);
  return (
    <WrapperBottomSheet
      accessibilityLabel={props.product.title ?? undefined}
      enableOverDrag={false}
      containerStyle={styles.content}
    >
      <OfferedProduct product={props.product} seed={seed} start={AWAITED}>
        <QuickSelectProduct {...props} closeModal={() => void hide()} />
      </OfferedProduct>
    </WrapperBottomSheet>
  );
});

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 0, paddingTop: 16 } });
