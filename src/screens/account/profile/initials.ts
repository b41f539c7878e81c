export const getFirstLetters = (word?: string | null) => ([...(word ?? '')][0] ?? '').toUpperCase();

/** Of the first and the last word; a single one gives its letter twice. */
export function initialsOf(name = '') {
  const words = name.trim().split(/\s+/);
  return getFirstLetters(words[0]) + getFirstLetters(words.at(-1));
}
