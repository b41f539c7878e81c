import { render, screen } from '@testing-library/react-native';
import { useAppDesignStore } from '@/stores/appDesign';
import type { Branding } from '@/stores/branding';
import { AppTitle } from './AppTitle';

const logo = 'https://cdn.quenlo.test/logo.png';

test.each<[string, Branding, { name: boolean; logo: boolean }]>([
  ['the name', { app_name_mode: 'text' }, { name: true, logo: false }],
  ['the logo', { app_name_mode: 'logo', app_name_logo_src: logo }, { name: false, logo: true }],
  ['the name for a logo without a picture', { app_name_mode: 'logo' }, { name: true, logo: false }],
])('shows %s', (_case, branding, shown) => {
  useAppDesignStore.getState().updateBranding({ app_name: 'Nordic Home', ...branding });
  render(<AppTitle />);
  expect(Boolean(screen.queryByText('Nordic Home'))).toBe(shown.name);
  const picture = screen.queryByLabelText('Nordic Home');
  expect(Boolean(picture)).toBe(shown.logo);
});

test.each([
  ['keeps its colour', '#C2703D', undefined, '#C2703D'],
  ['keeps a pale one that can just be read', '#B0B0B0', undefined, '#B0B0B0'],
  ['takes that of the texts where it would be lost', '#FFF3E0', undefined, '#112233'],
  ['keeps it in a header of another colour', '#FFF3E0', '#202020', '#FFF3E0'],
  ['takes that of a dark header where it has none', '', '#202020', '#EEEEEE'],
])('the name %s', (_case, app_name_color, ground, color) => {
  const light_color = { screen_background_color: '#FFFFFF', primary_text_color: '#112233' };
  useAppDesignStore.getState().updateBranding({
    app_name: 'Nordic Home',
    app_name_mode: 'text',
    app_name_color,
    dark_mode: false,
    light_color,
  });
  render(<AppTitle ground={ground} textColor={ground && '#EEEEEE'} />);
  expect(screen.getByText('Nordic Home')).toHaveStyle({ color });
});
