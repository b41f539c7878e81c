import { render, screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { HighlightText } from './HighlightText';

const bold = { fontWeight: '700' } as const;
const highlighted = (text: string, term?: string) => {
  render(<HighlightText searchWords={text} textToHighlight={term} highlightStyle={bold} />);
  const { children } = screen.toJSON() as ReactTestRendererJSON;
  return children?.flatMap((piece) => (typeof piece === 'string' ? [] : piece.children));
};

test.each([
  ['whatever its case', 'Red Dress, dressed', 'dress', ['Dress', 'dress']],
  ['an unbalanced bracket is only a bracket', 'Mug (blue', '(', ['(']],
  ['a dot is only a dot', 'about 2x5 or 2.5', '2.5', ['2.5']],
  ['a lone backslash harms nothing', 'Mug', '\\', []],
  ['no term highlights nothing', 'Mug', '', []],
])('%s', (_case, text, term, found) => {
  expect(highlighted(text, term)).toEqual(found);
  expect(screen.getByText(text)).toBeVisible();
});
