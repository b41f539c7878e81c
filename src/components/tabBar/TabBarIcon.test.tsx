import { render, screen, waitFor } from '@testing-library/react-native';
import { useAppDesignStore } from '@/stores/appDesign';
import { TabBarIcon } from './TabBarIcon';

const picture = (path: string) => `<svg viewBox="0 0 24 24"><path d="${path}"/></svg>`;
const server: Record<string, string | undefined> = {
  'icons.example/cart.svg': picture('M1 1h2'),
  'icons.example/cart-outline.svg': picture('M3 3h4'),
};
const asked = jest.fn();

beforeAll(() => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const file = String(address).replace(/^.*\/demo\//, '');
    asked(file);
    const text = server[file];
    return { ok: Boolean(text), text: async () => text ?? 'Not found' } as Response;
  });
  useAppDesignStore.setState({
    branding: { settings: { icons: { cart: { active: 'https://gone.example/cart.svg' } } } },
    navigation: {
      bottom_bar: { settings: { icon_url_prefix: 'http://icons.example/{{icon_name}}.svg' } },
    },
  });
});

const drawn = () => JSON.stringify(screen.toJSON());

test('the icon font stands in until the first picture that can be had has come', async () => {
  render(<TabBarIcon iconName="cart" focused badge={120} />);
  expect(drawn()).not.toContain('M1 1h2');
  expect(screen.getByText('99+')).toBeVisible();
  await waitFor(() => expect(drawn()).toContain('M1 1h2'));
  expect(asked.mock.calls.flat()).toEqual(['gone.example/cart.svg', 'icons.example/cart.svg']);
});

test('a picture that came once is there from the first drawing on', async () => {
  const first = render(<TabBarIcon iconName="cart" />);
  await waitFor(() => expect(drawn()).toContain('M3 3h4'));
  first.unmount();
  render(<TabBarIcon iconName="cart" />);
  expect(drawn()).toContain('M3 3h4');
});
