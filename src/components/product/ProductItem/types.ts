import type { StyleProp, ViewStyle } from 'react-native';
import type { Product, ProductRating } from '@/services/products/types';
import type { DesignElement } from '@/stores/branding';

/** What is told of a product that was put into the cart; the assistant sends it on in this form. */
export interface AddedToCartProduct {
  /** The bare id. */
  id: string;
  /** Such as "Size M". */
  options: string[];
  image: string;
}

/** `settings` and `elements` are the list's own card design, laid over the merchant's general one. */
export interface ProductItemProps extends DesignElement {
  product?: Product;
  isLoading?: boolean;
  /** The list plays the products' videos in place of their pictures … */
  isPlayVideoFirst?: boolean;
  /** … and it is this one's turn. */
  isPlayVideoCurrent?: boolean;
  onVideoEnd?: (productId: string) => void;
  /** What the list has asked for all its products at once. */
  productCustomize?: { rating?: ProductRating; kelvoIcon?: string };
  containerStyle?: StyleProp<ViewStyle>;
  /** False keeps the button at the card's foot away, whatever the design says. */
  isShowAddToCart?: boolean;
  /** "row" puts the texts beside the picture. */
  layout?: 'row' | 'column';
  /** Names the list to the product's page, as in "Product Grid". */
  from?: string;
  onAddToCart?: (added: AddedToCartProduct) => void;
  /** Runs before the product's page opens. */
  onPress?: (product: Product) => void;
}
