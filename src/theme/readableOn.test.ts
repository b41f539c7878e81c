import { readableOn } from './readableOn';

test.each([
  ['stays on a ground of the other tone', '#FFE9D6', '#332211', '#332211'],
  ['turns dark on a light ground', 'rgb(255, 233, 214)', '#FFFFFF', '#212121'],
  ['turns light on a dark ground', '#123', '#332211', '#FFFFFF'],
  ['stays where the page shows through', '#FFFFFF00', '#FFFFFF', '#FFFFFF'],
  ['stays under a thin veil', 'rgba(0, 0, 0, 0.06)', '#332211', '#332211'],
  ['stays without a ground', undefined, '#FFFFFF', '#FFFFFF'],
])('a text %s', (_case, ground, text, color) => {
  expect(readableOn(ground, text)).toBe(color);
});
