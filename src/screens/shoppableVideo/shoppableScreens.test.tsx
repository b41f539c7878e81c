import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList, ScrollView } from 'react-native';
import { SCREEN_HEIGHT } from '@/config/constants';
import { navigationRef } from '@/routing/navigationRef';
import type { Product } from '@/services/products/types';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { playing } from '@/testing/videoPlayers';
import { collectionBy } from '../../../demo/storefront/lookup';
import { loadSingleShoppableScreen } from './loadSingleShoppableScreen';
import { ShoppableVideoSliderScreen } from './ShoppableVideoSliderScreen';

jest.mock('expo-video', () => jest.requireActual('@/testing/videoPlayers'));

const demo = useDemoShop();
const operation = 'getProductsByCollection';
const idOf = (handle: string) => collectionBy({ handle })!.id;

const feed = () => screen.UNSAFE_getAllByType(FlatList<Product>)[0]!;
const titles = () =>
  [...(feed().props.data as (Product | undefined)[])].flatMap((product) => product?.title ?? []);
const turnTo = (page: number) =>
  act(async () =>
    fireEvent(feed(), 'momentumScrollEnd', {
      nativeEvent: { contentOffset: { y: page * SCREEN_HEIGHT } },
    }),
  );

const scrollToLast = () =>
  act(async () => {
    const y = feed().props.data.length * SCREEN_HEIGHT;
    const [body] = screen.UNSAFE_getAllByType(ScrollView);
    fireEvent(body!, 'contentSizeChange', 390, y);
    fireEvent.scroll(body!, {
      nativeEvent: {
        contentOffset: { x: 0, y: y - SCREEN_HEIGHT },
        contentSize: { width: 390, height: y },
        layoutMeasurement: { width: 390, height: SCREEN_HEIGHT },
      },
    });
  });

beforeEach(() => playing.clear());

test('the video in front plays until a press, and again when it is back', async () => {
  await openScreen(ShoppableVideoSliderScreen, { collection_id: idOf('kitchen') });
  await waitFor(() => expect([...playing]).toEqual(['ceramic-mug.mp4']));
  fireEvent.press(screen.getByRole('button', { name: 'Pause video' }));
  expect(playing.size).toBe(0);
  await turnTo(1);
  await turnTo(0);
  expect(playing.size).toBe(1);
});

test('another video that leads to the open feed begins it there', async () => {
  const collection_id = idOf('kitchen');
  await openScreen(ShoppableVideoSliderScreen, { collection_id, index: 1 });
  await screen.findAllByText(/ products$/);
  expect([...playing]).toEqual([]); // the second has none
  await act(async () => navigationRef.navigate('Screen', { collection_id, index: 0 }));
  await waitFor(() => expect([...playing]).toEqual(['ceramic-mug.mp4']));
});

test('after the last product of a collection the first one follows, again and again', async () => {
  await openScreen(ShoppableVideoSliderScreen, { collection_id: idOf('sale'), index: 1 });
  await screen.findAllByText(/ products$/);
  const collection = [...new Set(titles())];
  const count = collection.length;
  for (const last of [count - 1, 2 * count - 1]) {
    await turnTo(last);
    expect(titles().slice(last, last + 2)).toEqual([collection[count - 1], collection[0]]);
  }
});

test('a long collection goes on before its loaded part ends', async () => {
  await openScreen(ShoppableVideoSliderScreen, { collection_id: idOf('warehouse') });
  await screen.findAllByText(/ products$/);
  expect(titles()).toHaveLength(20);
  demo.rule({ operation, times: 1, lost: true });
  await turnTo(18);
  await scrollToLast(); // the page that stands for those that follow
  const again = await screen.findByText('Try again');
  await act(async () => fireEvent.press(again));
  await waitFor(() => expect(titles()).toHaveLength(40));
  expect(demo.requests({ operation })).toHaveLength(3);
});

test.each([
  ['feed', async () => ShoppableVideoSliderScreen, / products$/],
  ['page', loadSingleShoppableScreen, /^Ceramic Mug/],
])('a %s that could not be read can be asked for again', async (_case, load, shown) => {
  demo.rule({ operation, times: 1, lost: true });
  await openScreen(await load(), { collection_id: idOf('kitchen') });
  const again = await screen.findByText('Try again');
  await act(async () => fireEvent.press(again));
  await screen.findAllByText(shown);
});
