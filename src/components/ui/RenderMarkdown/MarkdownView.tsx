import { marked } from 'marked';
import { useMemo } from 'react';
import { useTheme } from '@/theme/theme';
import { RenderHTML } from '../RenderHTML';
import type { RenderMarkdownProps } from '.';

const LEFT_OUT = ['audio', 'iframe', 'img', 'svg', 'video'];

export default function MarkdownView({ text, color }: RenderMarkdownProps) {
  const { theme } = useTheme();
  const html = useMemo(() => marked.parse(text, { async: false, breaks: true }), [text]);
  const baseStyle = useMemo(
    () => ({ color: color ?? theme.text, fontSize: 14, lineHeight: 20 }),
    [color, theme],
  );
  return <RenderHTML html={html} ignoredDomTags={LEFT_OUT} baseStyle={baseStyle} />;
}
