import { accentOnPage, isColorCloseToWhite } from './accentColor';
import { themeOf } from './theme';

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

test('points of a yellow shop can be read on its white page', () => {
  const { theme } = themeOf({
    dark_mode: false,
    app_name_color: '#FFD400',
    button_background_color: '#FFD400',
    light_color: { screen_background_color: '#FFFFFF', primary_text_color: '#222222' },
  });
  expect(accentOnPage(theme)).toBe('#222222');
});
