import { StyleSheet } from 'react-native';
import { BlockComponent } from '@/components/core/engine/BlockComponent';
import { Elements } from '@/components/core/engine/Elements';
import { findElement } from '@/components/core/engine/findElement';
import { useBlocks } from '@/components/core/engine/useBlocks';

/** Pictures, title and price of the product, as the merchant designed them for its page. */
export function FirstProduct() {
  const { screenDefault } = useBlocks('product_detail');
  const settings = screenDefault?.settings;
  const product_image = findElement(screenDefault, 'product_image');
  const blocks = Array.isArray(screenDefault?.blocks) ? screenDefault.blocks : [];
  const info = blocks.find(({ type }) => type === 'product_info');
  const corner = Number(settings?.border_radius_top) || 0;
  return (
    <>
      {product_image ? <Elements elements={{ product_image }} /> : null}
      {info ? (
        <BlockComponent
          {...info}
          gap={0}
          screenType="product_detail"
          screenSettings={settings}
          containerStyle={[
            styles.info,
            { borderTopStartRadius: corner, borderTopEndRadius: corner },
          ]}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  info: { borderWidth: 0, paddingHorizontal: 0, paddingVertical: 0 },
});
