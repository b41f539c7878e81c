import { readFileSync } from 'node:fs';
import { TextDecoder } from 'node:util';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { qrPath } from './qrPath';

/** Points of the picture for each module of the code. */
const SCALE = 3;

/** The path as a black-and-white picture. */
function draw({ path, side }: NonNullable<ReturnType<typeof qrPath>>) {
  const width = side * SCALE;
  const data = new Uint8ClampedArray(width * width * 4).fill(255);
  for (const [, ...place] of path.matchAll(/M(\d+) (\d+)h(\d+)/g)) {
    const [left = 0, top = 0, length = 0] = place.map((modules) => Number(modules) * SCALE);
    for (let y = top; y < top + SCALE; y++)
      for (let x = left; x < left + length; x++)
        data.fill(0, (y * width + x) * 4, (y * width + x) * 4 + 3);
  }
  return { data, width, height: width, colorSpace: 'srgb' } as ImageData;
}

test('a reader gets the very text, in any script', async () => {
  Object.assign(globalThis, { TextDecoder }); // the phone's knows UTF-8 alone, the reader needs more
  const file = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(file).buffer } });
  const text = '{"name":"Zoë 你好","id":7}';
  const [found] = await readBarcodes(draw(qrPath(text)!));
  expect([found?.text, found?.ecLevel]).toEqual([text, 'H']);
  expect(qrPath('x'.repeat(5000))).toBeUndefined();
});
