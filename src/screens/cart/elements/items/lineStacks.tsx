import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextElement } from '@/components/core/engine/TextElement';
import { DEFAULT_VARIANT_TITLE } from '@/config/constants';
import { isShownWith, trashOf, type LineProps } from './lineProps';
import { LineQuantity } from './LineQuantity';
import { FullPrice, ShownPrice } from './PriceTexts';
import { TrashButton } from './TrashButton';

const Name = ({ cartLineItem, elements }: LineProps) => (
  <TextElement
    settings={{ number_of_line: 2, ...elements?.name?.settings }}
    value={cartLineItem.merchandise.product.title}
    useI18n={false}
  />
);

function Variant({ cartLineItem, elements }: LineProps) {
  const { selectedOptions, title } = cartLineItem.merchandise;
  if (!title || (selectedOptions.length === 1 && title === DEFAULT_VARIANT_TITLE)) return null;
  return (
    <TextElement
      settings={elements?.variants?.settings}
      value={title}
      useI18n={false}
      colorVariant="secondary"
    />
  );
}

function Prices({
  cartLineItem: line,
  elements = {},
  isFullFirst,
}: LineProps & { isFullFirst: boolean }) {
  const { discount_price, price } = elements;
  const shown = isShownWith('badge', price) && <ShownPrice line={line} element={price} />;
  return (
    <View style={styles.prices}>
      {!isFullFirst && shown}
      {isShownWith('badge', discount_price) && (
        <FullPrice line={line} element={discount_price} colorVariant="tertiary" />
      )}
      {isFullFirst && shown}
    </View>
  );
}

const Quantity = (props: LineProps) => (
  <View style={styles.quantity}>
    <LineQuantity {...props} />
    {trashOf(props.elements).show_with === 'quantity' && <TrashButton {...props} />}
  </View>
);

const PricesBelow = ({ cartLineItem: line, elements = {} }: LineProps) => (
  <View style={styles.prices}>
    <FullPrice line={line} element={elements.discount_price} />
    <ShownPrice line={line} element={elements.price} />
  </View>
);

type Pieces = Record<string, ComponentType<LineProps>>;

/** What the design's stacks may name, in the middle of a line and below it. */
export const MIDDLE: Pieces = {
  name: Name,
  variants: Variant,
  sale_price_with_badge: (props) => <Prices {...props} isFullFirst={false} />,
  sale_badge_with_price: (props) => <Prices {...props} isFullFirst />,
  quantity: Quantity,
};
export const BELOW: Pieces = {
  quantity: (props) => <LineQuantity {...props} mayBePicked />,
  sale_price_with_badge: PricesBelow,
};

/** The pieces that a stack of the design names, in its order. */
export function Stack({ pieces, names, ...line }: LineProps & { pieces: Pieces; names: unknown }) {
  if (!Array.isArray(names)) return null;
  return names.map((name: string) => {
    const Piece = Object.hasOwn(pieces, name) ? pieces[name] : undefined;
    return Piece && <Piece key={name} {...line} />;
  });
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
