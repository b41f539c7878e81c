import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { drawBlock, isBlockShown } from '@/testing/drawBlock';
import BeforeAfterImageBlock from './BeforeAfterImageBlock';

const side = (image_url?: string, value?: string) => ({
  elements: { image: { settings: { image_url } }, text: { settings: { value } } },
});
const draw = (before?: string, after?: string) =>
  drawBlock('image_compare', BeforeAfterImageBlock, {
    elements: { before_image: side(before, 'Noon'), after_image: side(after, 'Nine') },
  });

/** Picture files, named by their proportions. */
const sizes = jest.spyOn(Image, 'getSize').mockImplementation(((
  address: string,
  found: (width: number, height: number) => void,
) => {
  const [, width, height] = /(\d+)x(\d+)/.exec(address) ?? [];
  found(Number(width), Number(height));
}) as never);
afterAll(() => sizes.mockRestore());

const line = () => screen.getByLabelText('Noon / Nine');
const layOut = (width: number) =>
  act(async () =>
    fireEvent(line(), 'layout', { nativeEvent: { layout: { width, height: 0, x: 0, y: 0 } } }),
  );

test.each([
  ['the taller picture fills the frame', '300x400', '400x300', 400],
  ['flat pictures still leave room for the line', '800x100', '800x100', 250],
  ['a tall picture does not fill the screen', '300x900', '400x300', 520],
])('%s', async (_case, before, after, height) => {
  await draw(`${before}.webp`, `${after}.webp`);
  await layOut(300);
  let frame = line().parent;
  while (frame && !StyleSheet.flatten(frame.props.style)?.height) frame = frame.parent;
  expect(StyleSheet.flatten(frame?.props.style).height).toBe(height);
});

test('on a narrow screen the line stays in reach of a finger', async () => {
  await draw('300x300.webp', '300x300.webp');
  await layOut(280);
  const step = (actionName: string) =>
    act(async () => fireEvent(line(), 'accessibilityAction', { nativeEvent: { actionName } }));
  for (let count = 0; count < 8; count += 1) await step('increment');
  expect(line().props['aria-valuenow']).toBe(100);
  await step('decrement');
  expect(line().props['aria-valuenow']).toBe(90);
});

test('one picture alone compares nothing', async () => {
  await draw('300x300.webp', '');
  expect(isBlockShown()).toBe(false);
});

test('a block that scrolls back into view has its height at once', async () => {
  await draw('400x300.webp', '400x300.webp');
  await screen.unmountAsync();
  sizes.mockImplementation(async () => new Promise(() => {}));
  await draw('400x300.webp', '400x300.webp');
  expect(line()).toBeOnTheScreen();
});
