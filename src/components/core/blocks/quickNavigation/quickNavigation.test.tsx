import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { Dimensions, FlatList } from 'react-native';
import { BlockComponent } from '@/components/core/engine/BlockComponent';
import { registerElements } from '@/components/core/engine/registry';
import * as navigation from '@/routing/navigate';
import QuickNavigation from './QuickNavigation';

registerElements({ list_navigation: QuickNavigation });
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();

const shortcut = (title: string, redirect_to?: string, visibility?: boolean) => ({
  settings: { title, redirect_to, visibility, image_type: 'system', image_value: 'cart' },
});
const navigations = [
  shortcut('Lookbook', 'external_url=https://shop.test/look?season=winter', true),
  shortcut('Soon', 'none', true),
  shortcut('Old', 'cart=', false),
  shortcut('Older', 'cart='),
];

test.each(['grid', 'slider', 'card_slider'])(
  'in a %s, shortcuts show if the merchant wants it and open the whole of their address',
  async (display_type) => {
    await renderAsync(
      <BlockComponent
        id={1}
        type="quick_navigation"
        visibility
        elements={{ list_navigation: { settings: { display_type, navigations } } }}
      />,
    );
    screen.getByText('Soon');
    expect(screen.queryByText(/Old/)).toBeNull();
    await act(async () => screen.getAllByRole('button').forEach((tile) => fireEvent.press(tile)));
    expect(navigate.mock.calls).toEqual([
      ['ExternalLinkScreen', { title: 'Lookbook', url: 'https://shop.test/look?season=winter' }],
    ]);
    navigate.mockClear();
  },
);

test('a phone that is unfolded goes on showing the card that was in front', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  const settings = { display_type: 'card_slider', width: '50%', navigations };
  await renderAsync(
    <BlockComponent
      id={1}
      type="quick_navigation"
      visibility
      elements={{ list_navigation: { settings } }}
    />,
  );
  const window = Dimensions.get('window');
  const list = screen.UNSAFE_getByType(FlatList);
  const nativeEvent = {
    contentOffset: { x: window.width / 2 },
    contentSize: { width: 1.5 * window.width },
    layoutMeasurement: { width: window.width },
  };
  await act(async () => fireEvent.scroll(list, { nativeEvent }));
  fireEvent(list, 'contentSizeChange', 2 * window.width, 200); // more cards were drawn under the finger
  act(() => Dimensions.set({ window: { ...window, width: 884 }, screen: window }));
  fireEvent(list, 'contentSizeChange', 2 * 884, 200);
  act(() => Dimensions.set({ window, screen: window }));
  expect(scroll.mock.calls).toEqual([[{ offset: 442, animated: false }]]);
});
