import { render, screen } from '@testing-library/react-native';
import { CropFrame } from './CropFrame';

test('the frame lies over the part that will be cut out, also where lines begin at the right', () => {
  const leftHalf = { left: 0, top: 0, right: 0.5, bottom: 1 };
  render(<CropFrame width={300} height={200} area={leftHalf} onChange={() => {}} />);
  // else phones would count its "left" from the right
  expect(screen.toJSON()).toHaveStyle({ direction: 'ltr' });
});
