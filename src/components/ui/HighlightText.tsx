import type { StyleProp, TextStyle } from 'react-native';
import { Typography } from './Typography';

interface HighlightTextProps {
  /** The whole text. */
  searchWords?: string | null;
  /** The term that stands out in it. */
  textToHighlight?: string;
  style?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
}

/** A text in which every occurrence of a term stands out, whatever its case. */
export const HighlightText = ({
  searchWords,
  textToHighlight = '',
  style,
  highlightStyle,
}: HighlightTextProps) => (
  <Typography style={style}>
    {split(searchWords, textToHighlight).map((piece, index) =>
      // every second piece is an occurrence of the term
      index % 2 ? (
        <Typography key={index} style={[style, highlightStyle]}>
          {piece}
        </Typography>
      ) : (
        piece
      ),
    )}
  </Typography>
);

const split = (text: unknown, term: string) => {
  if (typeof text !== 'string') return [];
  const literal = term.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&');
  return literal ? text.split(new RegExp(`(${literal})`, 'i')) : [text];
};
