/**
 * A value as it stands in a page's script. Whatever it holds, it ends neither the text that it is, nor
 * the line, nor the script element.
 */
export const scriptValue = (value: unknown) =>
  (JSON.stringify(value) ?? 'null').replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
