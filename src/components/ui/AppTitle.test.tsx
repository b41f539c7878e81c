import { render, screen } from '@testing-library/react-native';
import { useAppDesignStore } from '@/stores/appDesign';
import type { Branding } from '@/stores/branding';
import { AppTitle } from './AppTitle';

const logo = 'https://cdn.quenlo.test/logo.png';

test.each<[string, Branding, { name: boolean; logo: boolean }]>([
  ['the name', { app_name_mode: 'text' }, { name: true, logo: false }],
  ['the logo', { app_name_mode: 'logo', app_name_logo_src: logo }, { name: false, logo: true }],
  ['nothing for a logo without a picture', { app_name_mode: 'logo' }, { name: false, logo: false }],
])('shows %s', (_case, branding, shown) => {
  useAppDesignStore.getState().updateBranding({ app_name: 'Nordic Home', ...branding });
  render(<AppTitle />);
  expect(Boolean(screen.queryByText('Nordic Home'))).toBe(shown.name);
  const picture = screen.queryByLabelText('Nordic Home');
  expect(Boolean(picture)).toBe(shown.logo);
});
