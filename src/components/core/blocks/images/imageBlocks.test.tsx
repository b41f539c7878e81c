import { screen, waitFor } from '@testing-library/react-native';
import { ContentElementsList } from '@/components/core/blocks/ContentElementsList';
import type { DesignSettings } from '@/stores/branding';
import { drawBlock, isBlockShown } from '@/testing/drawBlock';

const draw = (type: string, settings: DesignSettings) =>
  drawBlock(type, ContentElementsList[type]!, { settings });

test.each(['image_slider', 'image_grid', 'image_carousel', 'advanced_image'])(
  'an %s without pictures leaves with its heading',
  async (type) => {
    await draw(type, { images: [null] });
    await waitFor(() => expect(isBlockShown()).toBe(false));
  },
);

test.each([
  ['image_slider', 'has the proportions that all its pictures share', 2],
  ['image_grid', 'leaves each picture its own proportions', 3],
  ['image_carousel', 'shows squares, whatever the design says', 1],
])('an %s %s', async (type, _case, aspectRatio) => {
  const picture = { settings: { redirect_to: 'screen=2', ratio: 3 } };
  await draw(type, { ratio: 2, images: [picture] });
  expect(await screen.findByRole('button')).toHaveStyle({ aspectRatio });
});
