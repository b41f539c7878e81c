import { memo, Suspense } from 'react';
import { lazyComponent } from '@/utils/lazyComponent';
import { SkeletonContainer, SkeletonItem } from '../Skeleton';
import type { HtmlViewProps } from './HtmlView';

const HtmlView = lazyComponent(() => import('./HtmlView'));
/** The renderer is large: whoever knows that it will be wanted can have it fetched. */
export const loadHtmlView = HtmlView.load;

export type RenderHTMLProps = HtmlViewProps;

/** A merchant's HTML as native views, in the fonts and colours of the shop. Nothing in it runs. */
export const RenderHTML = memo((props: RenderHTMLProps) => (
  <Suspense fallback={<Lines />}>
    <HtmlView {...props} />
  </Suspense>
));

const Lines = () => (
  <SkeletonContainer>
    <SkeletonItem gap={8}>
      <SkeletonItem height={14} />
      <SkeletonItem height={14} />
      <SkeletonItem height={14} width="60%" />
    </SkeletonItem>
  </SkeletonContainer>
);
