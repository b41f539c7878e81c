import { act, render, screen } from '@testing-library/react-native';
import { I18nManager, StyleSheet, Text } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { SVGCacheService } from '@/services/design/SVGCacheService';
import selection from '../../../../assets/fonts/icomoon.json';
import glyphs from './glyphs.json';

const cart = 'https://cdn.test/cart.svg';
const chat = 'https://cdn.test/chat.svg';
const picture = (name: string) =>
  `<svg testID="${name}" viewBox="0 0 1 1"><path d="M0 0h1"/></svg>`;

const server = jest.spyOn(globalThis, 'fetch');
const HIDDEN = { includeHiddenElements: true };
const settle = () => act(async () => {});

beforeEach(() => {
  SVGCacheService.clear();
  server.mockReset().mockImplementation(async (url) => {
    const name = /(\w+)\.svg/.exec(String(url))?.[1] ?? '';
    return new Response(picture(name));
  });
});

test('the font holds every glyph that a screen can ask for', () => {
  const held = selection.icons.map(({ properties }) => [properties.name, properties.code]);
  expect(Object.fromEntries(held)).toEqual(glyphs);
});

test('from right to left an arrow points the other way, unless a figure turns it', () => {
  const direction = jest.replaceProperty(I18nManager, 'isRTL', true);
  const rising = [{ rotate: '-45deg' }];
  render(
    <>
      <Icon testID="next" name="chevron-right" />
      <Icon testID="close" name="close" />
      <Icon testID="rising" name="arrow-right" style={{ transform: rising }} />
    </>,
  );
  const turns = ['next', 'close', 'rising'].map(
    (id) => StyleSheet.flatten(screen.getByTestId(id, HIDDEN).props.style).transform,
  );
  expect(turns).toEqual([[{ scaleX: -1 }], undefined, rising]);
  direction.restore();
});

test.each([
  ['none', 0, null],
  ['two digits', 99, '99'],
  ['more than its badge can hold', 250, '99+'],
])('a count: %s', (_case, badge, text) => {
  render(<Icon xml={picture('cart')} badge={badge} />);
  expect(screen.queryByText(/\d/)).toEqual(text && screen.getByText(text));
});

test('a picture is downloaded once for all icons and later starts', async () => {
  render(
    <>
      <Icon url={cart} />
      <Icon url={cart} />
    </>,
  );
  await settle();
  expect(screen.getAllByTestId('cart', HIDDEN)).toHaveLength(2);
  expect(server).toHaveBeenCalledTimes(1);
  expect(JSON.parse(keyValueStorage.get('svg-cache') ?? '')).toEqual({
    svgs: { [cart]: picture('cart') },
  });
});

test.each([
  ['a picture shows without a download', { [cart]: picture('kept') }, 'kept', 0],
  ['an error page gives way to the picture', { [cart]: '<html>503</html>' }, 'cart', 1],
  ['an unreadable cache starts afresh', undefined, 'cart', 1],
])('from an earlier start: %s', async (_case, svgs, shown, downloads) => {
  keyValueStorage.set('svg-cache', svgs ? JSON.stringify({ svgs }) : '{"svgs":');
  render(<Icon url={cart} />);
  await settle();
  expect(screen.getByTestId(shown, HIDDEN)).toBeTruthy();
  expect(server).toHaveBeenCalledTimes(downloads);
});

test('an error page is reported once, replaced by the fallback and not kept', async () => {
  server.mockImplementation(async () => new Response('<html><svg/></html>', { status: 503 }));
  const onError = jest.fn();
  const icon = () => <Icon url={cart} xmlProps={{ onError, fallback: <Text>Cart</Text> }} />;
  render(icon());
  await settle();
  screen.rerender(icon());
  await settle();
  screen.getByText('Cart');
  expect(onError).toHaveBeenCalledTimes(1);
  expect(server).toHaveBeenCalledTimes(1);
  expect(SVGCacheService.getSvg(cart)).toBeUndefined();
});

test('without a connection the next drawing tries again', async () => {
  server.mockRejectedValueOnce(new TypeError('Network request failed'));
  render(<Icon url={cart} />);
  await settle();
  screen.rerender(<Icon url={cart} size={24} />);
  await settle();
  expect(screen.getByTestId('cart', HIDDEN)).toBeTruthy();
});

test('a picture stays until the next one is there, and no late answer brings it back', async () => {
  render(<Icon url={cart} />);
  await settle();

  let answerLate = (_answer: Response) => {};
  server.mockReturnValueOnce(new Promise((resolve) => void (answerLate = resolve)));
  screen.rerender(<Icon url="https://cdn.test/slow.svg" />);
  await settle();
  expect(screen.getByTestId('cart', HIDDEN)).toBeTruthy();

  screen.rerender(<Icon url={chat} />);
  await settle();
  answerLate(new Response(picture('slow')));
  await settle();
  expect(screen.getByTestId('chat', HIDDEN)).toBeTruthy();
});
