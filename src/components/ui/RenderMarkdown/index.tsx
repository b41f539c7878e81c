import { Suspense } from 'react';
import { lazyComponent } from '@/utils/lazyComponent';
import { loadHtmlView } from '../RenderHTML';
import { Typography } from '../Typography';

/** The bare text stands there until all that draws it has come. */
const MarkdownView = lazyComponent(async () => {
  const [view] = await Promise.all([import('./MarkdownView'), loadHtmlView()]);
  return view;
});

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
