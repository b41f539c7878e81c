// Writes the pictures as texts: filled outlines only, so that one fill colours a whole picture.
import { readdirSync } from 'node:fs';
import { outline, readDrawing } from './drawing.mjs';

function toText(file) {
  const drawing = readDrawing(file);
  const { frame, view } = drawing;
  const { width, height } = frame;
  const scale = Math.min(width / view.width, height / view.height);
  const left = (width - view.width * scale) / 2;
  const top = (height - view.height * scale) / 2;

  const paths = outline(drawing, scale).map(({ colour, opacity, path }) => {
    const data = path.translate(left, top).rel().round(2);
    const fixed = colour === 'currentColor' ? frame.color : colour;
    const hairline = frame['data-hairline'];
    return [
      `<path d="${data}"`,
      fixed && ` fill="${fixed}"`,
      opacity && ` fill-opacity="${opacity}"`,
      hairline && ` stroke="${hairline}" stroke-width="0.2"`,
      '/>',
    ]
      .filter(Boolean)
      .join('');
  });
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;
  const fill = frame['data-fill'] ? ` fill="${frame['data-fill']}"` : '';
  const onward = frame['data-onward'] ? ' data-onward="true"' : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}${fill}${onward}>${paths.join('')}</svg>`;
}

export const writePictures = (folder) =>
  readdirSync(folder)
    .map((file) => `export const ${file.replace('.svg', '')} = '${toText(new URL(file, folder))}';`)
    .join('\n');
