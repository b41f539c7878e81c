import { Element } from '@/components/core/engine/Element';
import { ImageElement } from '@/components/core/engine/ImageElement';
import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { loadHtmlView } from '@/components/ui/RenderHTML';
import { BlockHeading } from './blockHeading/BlockHeading';

/** Fetches what draws HTML beside a block's own code. */
const withHtml = async <Code>(code: Promise<Code>) =>
  (await Promise.all([code, loadHtmlView()]))[0];

/**
 * The renderers of content blocks. Nearly every screen draws the first three; any other is listed as
 * `lazyElement(() => import('./folder/Renderer'))`, so that only the designs that use it load it.
 */
export const ContentElementsList: RendererTable = {
  [Element.Image]: ImageElement,
  [Element.Text]: TextElement,
  [Element.BlockHeading]: BlockHeading,
  [Element.ProductGrid]: lazyElement(() => import('./products/ProductGrid')),
  [Element.ProductCarousel]: lazyElement(() => import('./products/ProductCarousel')),
  [Element.ImageSlider]: lazyElement(() => import('./images/ImageSlider')),
  [Element.ImageGrid]: lazyElement(() => import('./images/GridImage')),
  [Element.ImageCarousel]: lazyElement(() => import('./images/ImageCarousel')),
  [Element.AdvancedImage]: lazyElement(() => import('./images/AdvancedImage')),
  [Element.CollectionGrid]: lazyElement(() => import('./collections/CollectionGrid')),
  [Element.CollectionCarousel]: lazyElement(() => import('./collections/CarouselCollection')),
  [Element.CollectionSlider]: lazyElement(() => import('./collections/CollectionSlider')),
  [Element.CollectionTagSearch]: lazyElement(() => import('./tags/CollectionTagSearch')),
  [Element.SearchTag]: lazyElement(() => import('./tags/SearchTag')),
  [Element.MiniCollection]: lazyElement(() => import('./miniCollection/MiniCollection')),
  [Element.VideoBanner]: lazyElement(() => import('./video/VideoBanner')),
  [Element.BeforeAfterImage]: lazyElement(() => import('./imageCompare/BeforeAfterImageBlock')),
  [Element.InstagramImage]: lazyElement(() => import('./instagram/InstagramImage')),
  [Element.CountdownTimer]: lazyElement(() => import('./countdown/CountdownTimer')),
  [Element.ProductRecentlyViewed]: lazyElement(
    () => import('./recentlyViewed/ProductRecentlyViewed'),
  ),
  [Element.ProductPositiveReview]: lazyElement(
    () => import('./positiveReviews/PositiveReviewElement'),
  ),
  [Element.GoogleReviews]: lazyElement(() => import('./googleReviews/GoogleReview')),
  [Element.TikTok]: lazyElement(() => import('./tiktok/TikTokElement')),
  [Element.SocialChannel]: lazyElement(() => import('./social/SocialChannelElement')),
  [Element.ShoppableVideo]: lazyElement(() => import('./shoppable/ShoppableVideo')),
  [Element.ShoppableVideoSlider]: lazyElement(() => import('./shoppable/ShoppableVideoSlider')),
  [Element.BlogPost]: lazyElement(() => import('./blog/BlogPostBlock')),
  [Element.Navigation]: lazyElement(() => import('./quickNavigation/QuickNavigation')),
  [Element.CollapsibleTab]: lazyElement(() => withHtml(import('./collapsibleTab/CollapsibleTab'))),
  [Element.RatingUs]: lazyElement(() => import('./rateUs/RatingUsBlock')),
  [Element.AnnouncementBar]: lazyElement(() => import('./announcement/AnnouncementBarBlock')),
  [Element.TextParagraph]: lazyElement(() =>
    withHtml(import('./textParagraph/TextParagraphBlock')),
  ),
};
