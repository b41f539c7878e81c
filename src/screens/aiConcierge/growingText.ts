/** An answer that still grows, without the signs that only its next piece explains. */
export function growingText(text: string) {
  const shown = text
    // until its address is there, a link is its words
    .replace(/!?\[([^\]\n]*)(\](\([^)\n]*)?)?$/, (link, words) => (link[0] === '!' ? '' : words))
    // a lone "-" would make a heading of the line above
    .replace(/(^|\n)[ \t]*([-+=*#>|]+|\d+[.)]?)[ \t]*$/, '')
    .replace(/[*_`~\s]+$/, '');
  const line = shown.slice(shown.lastIndexOf('\n') + 1);
  const isBold = line.split('**').length % 2 === 0;
  return isBold ? `${shown}**` : shown;
}
