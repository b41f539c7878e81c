import { cutPhoto } from './photos';

const mockSize = { width: 0, height: 0 };
jest.mock('expo-image-manipulator', () => {
  const manipulate = (source: string | typeof mockSize) => {
    let { width, height } = typeof source === 'string' ? mockSize : source;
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
