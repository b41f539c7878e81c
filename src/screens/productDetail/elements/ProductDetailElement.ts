/** The blocks of a product's page; each holds an element of the same name. */
export const ProductDetailElement = {
  ProductDetailHeader: 'product_header',
  ProductDetailImage: 'product_image',
  ProductDetailInfo: 'product_info',
  ProductDetailVariant: 'product_variant_selector',
  ProductDetailQuantity: 'product_quantity',
  ProductDetailFooter: 'product_footer',
  ProductDetailDescription: 'product_description',
  ProductDetailRatingReviews: 'rating_and_reviews',
  ProductDetailRecommendation: 'product_recommendation',
  ProductImageThumbnail: 'product_image_thumbnail',
  ProductActions: 'product_actions',
} as const;
