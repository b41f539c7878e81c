import qrcode from 'qrcode-generator';

/** Modules of white that a reader needs around the code. */
const MARGIN = 4;

/** The generator takes one character for each byte. */
const asBytes = (text: string) =>
  encodeURIComponent(text).replace(/%(..)/g, (_, hex: string) =>
    String.fromCharCode(Number.parseInt(hex, 16)),
  );

/** The dark modules of a text's QR code as one SVG path, and the side of its square in modules. */
export function qrPath(text: string): { path: string; side: number } | undefined {
  try {
    const code = qrcode(0, 'H');
    code.addData(asBytes(text));
    code.make();
    const count = code.getModuleCount();
    let path = '';
    for (let row = 0; row < count; row++) {
      for (let column = 0; column < count; column++) {
        const start = column;
        while (column < count && code.isDark(row, column)) column++;
        const length = column - start;
        if (length) path += `M${start + MARGIN} ${row + MARGIN}h${length}v1h-${length}z`;
      }
    }
    return { path, side: count + 2 * MARGIN };
  } catch {
    return undefined; // more text than a code can hold
  }
}
