import { isColorCloseToWhite } from './accentColor';

test.each([
  ['#EEEEEE', true],
  ['#EDEDED', false],
  ['#FFFFE1', true],
  ['FFF', true],
  ['#FFFFFFFF', false],
  ['rgb(255, 255, 255)', false],
  [undefined, false],
])('%s is close to white: %s', (color, isClose) => {
  expect(isColorCloseToWhite(color)).toBe(isClose);
});
