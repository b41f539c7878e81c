import { render, screen } from '@testing-library/react-native';
import { SplashPicture } from './SplashPicture';

test.each([
  ['a wide logo shows whole, not its middle letters', 'ss_logo', 'contain'],
  ['a picture for the full screen leaves no edge free', 'image/graphic', 'cover'],
])('%s', (_case, type, fit) => {
  render(<SplashPicture picture="https://files.example/splash.png" type={type} />);
  expect(JSON.stringify(screen.toJSON())).toContain(`"contentFit":"${fit}"`);
});
