/** The faces that an editor offers for texts are registered in the app as "Poppins-Regular". */
export const regularFaces = (html: string) =>
  html.replace(
    /font-family:\s*(['"]|&quot;|)([a-z]+(?:\s+[a-z]+)*)\1/gi,
    (_declaration, quote: string, family: string) =>
      `font-family: ${quote}${family}-Regular${quote}`,
  );
