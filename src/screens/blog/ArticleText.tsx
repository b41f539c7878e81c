import { useMemo } from 'react';
import { RenderHTML } from '@/components/ui/RenderHTML';
import { useTheme } from '@/theme/theme';

const heading = (fontSize: number) => ({
  fontSize,
  lineHeight: Math.round(fontSize * 1.3),
  marginTop: 28,
  marginBottom: 8,
});
const paragraph = { marginTop: 0, marginBottom: 16 };
const cell = { lineHeight: 20 };

/** An article's text, set for reading: large letters, open lines, space between thoughts. */
export function ArticleText({ html, width }: { html: string; width: number }) {
  const { theme } = useTheme();
  const look = useMemo(
    () => ({
      body: { fontSize: 17, lineHeight: 27 },
      // the article's title stands above them in 20
      h1: heading(20),
      h2: heading(19),
      h3: heading(18),
      h4: heading(17),
      h5: heading(17),
      h6: heading(17),
      p: paragraph,
      ul: paragraph,
      ol: paragraph,
      li: { marginBottom: 8 },
      td: cell,
      th: cell,
      blockquote: {
        marginVertical: 24,
        marginHorizontal: 0,
        paddingLeft: 16,
        borderLeftWidth: 3,
        borderLeftColor: theme.button_background_color || theme.text,
      },
    }),
    [theme],
  );
  return (
    <RenderHTML
      html={html}
      contentWidth={width}
      tagsStyles={look}
      enableExperimentalMarginCollapsing
    />
  );
}
