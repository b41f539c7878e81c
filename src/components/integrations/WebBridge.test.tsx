import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { WebView } from '@/platform/WebView';
import { webPage } from '@/testing/webPage';
import { WebBridge } from './WebBridge';

const onMissing = jest.fn();
const onMessage = jest.fn();
const source = { uri: 'https://shop.example/products/mug' };
const view = () => screen.UNSAFE_getByType(WebView).props;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a page that shows nothing in time is given up once', () => {
  render(<WebBridge source={source} onMissing={onMissing} />);
  act(() => jest.advanceTimersByTime(29_000));
  expect(onMissing).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(2000));
  act(() => view().onError({ nativeEvent: {} }));
  expect(onMissing).toHaveBeenCalledTimes(1);
});

test('one that has shown it may stay open', () => {
  const { rerender } = render(<WebBridge source={source} onMissing={onMissing} />);
  rerender(<WebBridge source={source} onMissing={onMissing} isFound />);
  act(() => jest.advanceTimersByTime(60_000));
  expect(onMissing).not.toHaveBeenCalled();
});

test('only records of the right site are heard', async () => {
  const site = 'https://shop.example';
  const mayTell = (url: string) => url === site;
  render(<WebBridge source={source} onMessage={onMessage} mayTell={mayTell} />);
  const { post } = webPage();
  for (const data of ['', 'not JSON', 'null', '[1]', '{"type":"found"}'])
    await post(data, source.uri);
  await post('{"type":"evil"}', 'https://evil.example');
  expect(onMessage.mock.calls).toEqual([[{ type: 'found' }, site]]);
});

test('a hidden page begins when the screen around has what it asked for', async () => {
  let answer = (_data: string) => {};
  const Screen = () => {
    useQuery({
      queryKey: ['photos'],
      queryFn: () => new Promise<string>((done) => (answer = done)),
    });
    return <WebBridge isHidden source={source} />;
  };
  render(
    <QueryClientProvider client={new QueryClient()}>
      <Screen />
    </QueryClientProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
  answer('photos');
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(view().source).toBe(source);
});
