import { fireEvent, screen } from '@testing-library/react-native';
import * as links from '@/routing/designLinks';
import { drawBlock, isBlockShown } from '@/testing/drawBlock';
import PositiveReviewElement from './PositiveReviewElement';

const review = (content: string, visibility: boolean) => ({
  visibility,
  content,
  product_id: 301,
  user_name: 'Mira',
  created_at: '2024-03-05T12:00:00',
});
const draw = (...items: object[]) =>
  drawBlock('list_positive_item', PositiveReviewElement, {
    settings: { items, show_review: true, show_user_info: true },
  });

test('a press on a review opens its product; hidden reviews are not there', async () => {
  const follow = jest.spyOn(links, 'navigateInApp').mockReturnValue(undefined);
  await draw(review('Softer each year', true), review('Too soft', false));
  expect(screen.queryByText('Too soft')).toBeNull();
  screen.getByText('Mar 05, 2024');
  fireEvent.press(screen.getByText('Softer each year'));
  expect(follow).toHaveBeenCalledWith({ redirectPage: 'product', redirectId: '301' });
});

test('without a review to show the block goes', async () => {
  await draw(review('Too soft', false));
  expect(isBlockShown()).toBe(false);
});
