import { cutPhoto } from './photos';

const mockSize = { width: 0, height: 0 };
/** Edges of all pictures that took room in the phone's memory. */
const mockEdges: number[] = [];
jest.mock('expo-image-manipulator', () => {
  const manipulate = (source: string | typeof mockSize, { maxWidth = Infinity } = {}) => {
    let { width, height } = typeof source === 'string' ? mockSize : source;
    const scale = Math.min(1, maxWidth / Math.max(width, height));
    [width, height] = [width * scale, height * scale];
    mockEdges.push(width, height);
    const part = {
      rotate: () => part,
      crop: (area: typeof mockSize) => {
        ({ width, height } = area);
        return part;
      },
      resize: (wanted: { width: number }) => {
        height *= wanted.width / width;
        ({ width } = wanted);
        return part;
      },
      renderAsync: async () => ({
        width,
        height,
        saveAsync: async ({ format, compress }: { format: string; compress: number }) => ({
          uri: [format, width, width * height * (format === 'png' ? 2 : compress)].join(),
        }),
      }),
    };
    return part;
  };
  return { ImageManipulator: { manipulate }, SaveFormat: { PNG: 'png', JPEG: 'jpeg' } };
});
jest.mock('./files', () => ({ sizeOf: async (path: string) => Number(path.split(',')[2]) }));

const whole = { left: 0, top: 0, right: 1, bottom: 1 };
const limit = { width: 1440, bytes: 200_000 };

test.each([
  ['one that fits keeps its transparency', 300, 150, 'image/png'],
  ['so does one that only was too wide', 2880, 120, 'image/png'],
  ['a larger one becomes a JPEG that fits', 1400, 700, 'image/jpeg'],
])('a picture for a push: %s', async (_case, width, height, mime) => {
  Object.assign(mockSize, { width, height });
  const photo = { path: 'file:///mug.png', mime: 'image/png', filename: 'mug.png' };
  const cut = await cutPhoto(photo, 0, whole, limit);
  expect([cut.mime, cut.filename]).toEqual([mime, mime === 'image/png' ? 'mug.png' : 'mug.jpg']);
  expect(cut.size).toBeLessThanOrEqual(limit.bytes);
  expect(Number(cut.path.split(',')[1])).toBeLessThanOrEqual(limit.width);
});

test.each([
  ['a logo stays clear around its letters, where it had become a black bar', 900, 180, 'image/png'],
  ['a photo does not weigh megabytes', 2000, 1500, 'image/jpeg'],
])('of a picture in WebP, as websites have them, %s', async (_case, width, height, mime) => {
  Object.assign(mockSize, { width, height });
  const cut = await cutPhoto({ path: 'file:///logo.webp', mime: 'image/webp' }, 0, whole);
  expect(cut.mime).toBe(mime);
});

test.each([
  ['whole', whole, 2048, 1536],
  ['in part', { ...whole, bottom: 0.5 }, 4096, 2048],
])('a photo of 50 megapixels, %s, does not fill the memory of a small phone', async (...given) => {
  const [, area, longest, width] = given;
  Object.assign(mockSize, { width: 6144, height: 8192 });
  mockEdges.length = 0;
  const { path } = await cutPhoto({ path: 'file:///mug.jpg' }, 0, area);
  expect(Math.max(...mockEdges)).toBe(longest);
  expect(path).toMatch(`jpeg,${width},`);
});
