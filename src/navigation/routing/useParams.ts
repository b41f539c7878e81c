import { useRoute } from '@react-navigation/native';
import type { BlogPost } from '@/services/blog/types';
import type { BlogPostParams } from '@/services/blog/useBlogPost';
import type { Product, SelectedOption } from '@/services/products/types';
import type { ProductsScreenParams } from '@/services/search/types';
import type { DesignBlock, ScreenSettings } from '@/stores/appDesign';

/** What screens are opened with. A screen adds its line here when it reads its parameters. */
export interface RouteParams {
  BlogPostDetailScreen: BlogPostParams;
  BlogPostViewAllScreen: {
    /** The block that led here. */
    block: DesignBlock;
    blogPosts: BlogPost[];
    title: string;
  };
  CartScreen: {
    /** A cart of its own, such as that of an order to be bought again; else the shopper's. */
    cartId: string;
    buy_type: 'buy_again' | 'buy_now';
  };
  CheckoutScreen: {
    checkoutUrl: string;
    cartId: string;
    /** "buyNow" for a cart of its own, which leaves the shopper's alone. */
    clickBuyFrom: 'inCart' | 'buyNow';
    checkoutNowCart: { total: number; tax: number };
  };
  CollectionScreen: {
    collectionIds: (string | number)[];
    title: string;
    /** Of a single collection, or "all". */
    handle: string;
  };
  CollectionViewAllScreen: { block: DesignBlock; screenSettings: ScreenSettings };
  CustomHTMLScreen: { html: string; title: string };
  ExternalLinkScreen: { url: string; title: string };
  ProductDetailScreen: {
    /** The product's global id or its handle. */
    productId: string;
    productIdType: 'id' | 'handle';
    /** The whole record, when whoever opens the page holds it: then there is nothing to load. */
    product: Product;
    /** What is chosen when the page opens; the variant by its bare id. */
    variantId: string | number;
    selectedOptions: SelectedOption[];
    /** Where the shopper came from. */
    from: string;
  };
  ProductsScreen: ProductsScreenParams;
  ShoppableVideoSliderScreen: {
    collection_id: string;
    /** Of the pictures and videos, as in the block that led here. */
    image_adjustment: string;
    /** The place of the first product to show. */
    index: number;
    /** Milliseconds before the products slide in over their videos. */
    show_product_timer: number | string;
  };
  SingleShoppableScreen: { collection_id: string; title: string };
  WebviewDeepLink: { url: string };
  WebviewScreen: { url: string };
}

/** The parameters of the screen that asks. A link may lack any of them. */
export const useParams = <Name extends keyof RouteParams>(_screen: Name) =>
  (useRoute().params ?? {}) as Partial<RouteParams[Name]>;
