import type { ProductMedia, ProductVariant } from '@/services/products/types';
import { withVariantPictures } from './withVariantPictures';

const picture = (url: string): ProductMedia => ({ mediaContentType: 'IMAGE', image: { url } });
const variant = (url?: string) => ({ image: url ? { url } : null }) as ProductVariant;

test('the pictures of the variants stand at the end, each once, in the order of the variants', () => {
  const film: ProductMedia = { mediaContentType: 'VIDEO', id: 'film' };
  const media = [picture('red'), picture('beach'), film, picture('blue')];
  const variants = [variant('blue'), variant(), variant('red'), variant('blue'), variant('green')];
  expect(withVariantPictures(media, variants).map(({ id, image }) => image?.url ?? id)).toEqual([
    'beach',
    'film',
    'blue',
    'red',
    'green',
  ]);
});
