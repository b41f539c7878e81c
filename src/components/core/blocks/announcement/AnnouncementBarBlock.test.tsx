import { fireEvent, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import * as links from '@/routing/designLinks';
import { drawBlock } from '@/testing/drawBlock';
import AnnouncementBarBlock from './AnnouncementBarBlock';

const draw = (settings: object) =>
  drawBlock('announcement_bar', AnnouncementBarBlock, { settings: { text: 'News', ...settings } });
const text = () => screen.getByText('News');

test('a link leads to all that follows its first "="', async () => {
  const follow = jest.spyOn(links, 'navigateInApp').mockReturnValue(undefined);
  await draw({ redirect_to: 'external_url=https://mill.example/?a=b' });
  fireEvent.press(text());
  expect(follow).toHaveBeenCalledWith({
    redirectPage: 'external_url',
    redirectId: 'https://mill.example/?a=b',
  });
});

/** The way of a text of 210 in a bar of 390: the track is as wide as both, and goes half its width to each side. */
async function wayOf(animation: string) {
  await draw({ animation });
  let track = text().parent!;
  while (typeof track.type !== 'string') track = track.parent!;
  fireEvent(track, 'layout', { nativeEvent: { layout: { width: 390 } } });
  fireEvent(text(), 'layout', { nativeEvent: { layout: { width: 210 } } });
  const { width, animationDirection } = getAnimatedStyle(track as never) as Record<string, unknown>;
  return animationDirection && [width, animationDirection];
}

test.each([
  ['comes in from the right and leaves at the left', 'text_overflow_right', [600, 'normal']],
  ['comes in from the left and leaves at the right', 'text_overflow_left', [600, 'reverse']],
  ['stands still', 'None', undefined],
])('the text %s', async (_case, animation, way) => {
  expect(await wayOf(animation)).toEqual(way);
});
