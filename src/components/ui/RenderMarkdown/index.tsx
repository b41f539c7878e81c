import { Suspense } from 'react';
import { lazyComponent } from '@/utils/lazyComponent';
import { Typography } from '../Typography';

const MarkdownView = lazyComponent(() => import('./MarkdownView'));

export interface RenderMarkdownProps {
  text: string;
  color?: string;
}

/** A text with Markdown in it. HTML in the text is treated as a merchant's is; pictures are left out. */
export const RenderMarkdown = (props: RenderMarkdownProps) => (
  <Suspense fallback={<Typography {...props}>{props.text}</Typography>}>
    <MarkdownView {...props} />
  </Suspense>
);
